import { addDays, isDateAfter, isDateCurrent } from '@/core/time/dates'
import { cycleLengthOf } from '../../carePlan/formatMedicationData'
import type { MedicationFormValues } from '../../carePlan/types'

/** The last day of a treatment may only tell when its last cycle is over. */
export function endsWithItsCycles(medication: MedicationFormValues) {
  const last = medication.cycles.at(-1)
  if (!last || !medication.endDate || !Number(medication.numberOfCycles)) return false
  const lastDay = addDays(last.startDate, Number(cycleLengthOf(medication)) - 1)
  return isDateCurrent(medication.endDate, lastDay)
}

/** The last day of a treatment that was stopped by hand: no change of its cycles brings it back. */
export function dayOfStop(medication: MedicationFormValues) {
  const { endDate } = medication
  return endDate && !isDateAfter(endDate) && !endsWithItsCycles(medication) ? endDate : null
}
