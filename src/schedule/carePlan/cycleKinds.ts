export const CyclicOptions = { Cyclic: 'Cyclic', NonCyclic: 'NonCyclic' } as const

export const cyclicOptions = [
  {
    id: CyclicOptions.Cyclic,
    title: 'app.mycare.addMedication.steps.isCyclic.isCyclic.options.yes',
  },
  {
    id: CyclicOptions.NonCyclic,
    title: 'app.mycare.addMedication.steps.isCyclic.isCyclic.options.no',
  },
] as const

/** All but the last are a run of days on, from the cycle's first day, and then days off. */
const CyclicSubFrequencies = {
  '21_ON_7_OFF': '21_ON_7_OFF',
  '3_ON_25_OFF': '3_ON_25_OFF',
  CUSTOM_PART_OF_A_TREATMENT_CYCLE: 'CUSTOM_PART_OF_A_TREATMENT_CYCLE',
  CUSTOM_CYCLE_DAYS: 'CUSTOM_CYCLE_DAYS',
} as const
export type CyclicSubtype = keyof typeof CyclicSubFrequencies

export const medicationCyclicSubFrequencies = Object.values(CyclicSubFrequencies).map((id) => ({
  id,
  title: `app.mycare.medications.frequencies.cycleIntervals.${id}` as const,
}))

export const DEFAULT_CYCLIC_SUB_TYPES = [
  { daysOn: 3, daysOff: 25, cyclicSubtype: '3_ON_25_OFF' },
  { daysOn: 21, daysOff: 7, cyclicSubtype: '21_ON_7_OFF' },
] as const

type Run = { daysOn: number; daysOff: number }
type CycleKind = Partial<Run> & { cyclicSubtype: CyclicSubtype }

const isRunFromFirstDay = (days: number[]) => days.every((day, place) => day === place)

const getIsDefaultCyclicSubType = (days: number[], length: number, { daysOn, daysOff }: Run) =>
  days.length === daysOn && daysOn + daysOff === length && isRunFromFirstDay(days)

const getCustomCyclicSubType = (days: number[], length: number): CycleKind =>
  isRunFromFirstDay(days)
    ? {
        daysOn: days.length,
        daysOff: length - days.length,
        cyclicSubtype: 'CUSTOM_PART_OF_A_TREATMENT_CYCLE',
      }
    : { cyclicSubtype: 'CUSTOM_CYCLE_DAYS' }

/** The backend keeps only a cycle's days (here in rising order) and its length, not its kind. */
export const recogniseCycle = (days: number[], length: number): CycleKind =>
  DEFAULT_CYCLIC_SUB_TYPES.find((run) => getIsDefaultCyclicSubType(days, length, run)) ??
  getCustomCyclicSubType(days, length)
