export const BaseFrequencies = {
  AS_NEEDED: 'AS_NEEDED',
  DAILY: 'DAILY',
  EVERY_X_DAYS: 'INTERVAL_DAYS',
  /** Only the backend knows it: the forms show `EVERY_X_DAYS` with a choice of months. */
  EVERY_X_MONTHS: 'INTERVAL_MONTHS',
  SPECIFIC_DAYS_OF_WEEK: 'SPECIFIC_DAYS',
  PART_OF_A_TREATMENT_CYCLE: 'CYCLIC',
} as const
export type Frequency = (typeof BaseFrequencies)[keyof typeof BaseFrequencies]

const offered = [
  { name: 'AS_NEEDED', picture: 'asRequired' },
  { name: 'DAILY', picture: 'dailyCalendar' },
  { name: 'EVERY_X_DAYS', picture: 'everyXDays' },
  { name: 'SPECIFIC_DAYS_OF_WEEK', picture: 'specificDays' },
  { name: 'PART_OF_A_TREATMENT_CYCLE', picture: 'calendar' },
] as const

export const medicationFrequency = offered.map(({ name, picture }) => ({
  id: BaseFrequencies[name],
  title: `app.mycare.medications.frequencies.${name}` as const,
  picture,
}))

export const nonCyclicFrequencies = medicationFrequency.filter(
  ({ id }) => id !== 'AS_NEEDED' && id !== 'CYCLIC',
)

export const medicationSummaryFrequencies = offered.map(({ name }) => ({
  id: BaseFrequencies[name],
  title: `app.mycare.addMedication.summary.frequencies.${name}` as const,
}))

export const getFrequencyLabel = (frequency?: string | null) =>
  medicationFrequency.find(({ id }) => id === frequency)?.title ?? ''

const DailyTimesPerDay = {
  ONE: 1,
  TWO: 2,
  THREE: 3,
  FOUR: 4,
  FIVE: 5,
  OTHER: 'OTHER',
} as const
export type TimesPerDay = (typeof DailyTimesPerDay)[keyof typeof DailyTimesPerDay]

export const dailyTimesPerDay = Object.values(DailyTimesPerDay).map((id) => ({
  id,
  title: id === 'OTHER' ? 'app.general.other' : String(id),
}))
