import type { CalendarDate } from '@/core/time/dates'
import type { MedicationToAdd } from '../../carePlan/types'

type Step = {
  /** What the progress bar shows, in percent. */
  progress: number
  /** What is forgotten when an earlier answer changes the way through the wizard. */
  fields: readonly (keyof MedicationToAdd)[]
  /** Its submission sends the medication. */
  isFinal?: true
}

export type StepName = keyof typeof table

const table = {
  Dosage: { progress: 25, fields: ['dosageUnit', 'dosage', 'howToTake', 'notes'] },
  Frequency: {
    progress: 50,
    fields: [
      'isCyclic',
      'frequency',
      'cyclicSubtype',
      'daysOn',
      'daysOff',
      'daysInACycle',
      'chosenDays',
      'howOften',
      'dailyNumberOfTimes',
      'dailyNumberOfTimesManual',
      'times',
    ],
  },
  ReminderTime: { progress: 75, fields: ['times'] },
  StartDateNumberOfCycles: {
    progress: 100,
    fields: ['startDate', 'numberOfCycles'],
    isFinal: true,
  },
  StartDateNumberOfDays: { progress: 100, fields: ['startDate', 'numberOfDays'], isFinal: true },
  AsRequiredMedication: {
    progress: 100,
    fields: ['dosageUnit', 'dosage', 'howToTake', 'notes', 'time'],
    isFinal: true,
  },
} as const

export const stepsData: Record<StepName, Step> = table

/** What a step hands on, as the medication being added holds it. */
export type StepAnswers = Partial<MedicationToAdd>

export type StepProps = {
  onNextPress: (answers: StepAnswers) => void
  onBackPress: () => void
  leaveAddMedication: () => void
  /** For which the medication is added; without it, today is meant, whichever day that has become. */
  chosenDay?: CalendarDate
  onDayChange: (day: CalendarDate) => void
  /** The user came from the step after this one. */
  navigateBack: boolean
}
