import type { MedicationToAdd } from '../../carePlan/types'

type Counts = Pick<MedicationToAdd, 'dailyNumberOfTimes' | 'dailyNumberOfTimesManual'>

/** The number of doses a day, chosen or typed; 0 without one. */
export const dailyCount = ({ dailyNumberOfTimes, dailyNumberOfTimesManual }: Counts) =>
  Number(dailyNumberOfTimes === 'OTHER' ? dailyNumberOfTimesManual : dailyNumberOfTimes)
