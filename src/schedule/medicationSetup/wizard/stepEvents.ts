import type { EventProperties } from '@/core/analytics/actions'
import type { StepAnswers, StepName } from './stepsData'

const dosageProperties = (answers: StepAnswers) => ({
  Dosage: answers.dosage,
  Unit: answers.dosageUnit,
  'How to take': answers.howToTake,
  Notes: answers.notes,
})

type StepEvent = (answers: StepAnswers) => { eventName: string; properties: EventProperties }

/** What analytics hear of each submitted step. */
export const stepEvents: Record<StepName, StepEvent> = {
  Dosage: (answers) => ({ eventName: 'unitScreenSubmit', properties: dosageProperties(answers) }),
  Frequency: (answers) => ({
    eventName: 'cyclicalScreenSubmit',
    properties: {
      Cyclical: answers.isCyclic ? 'Yes' : 'No',
      'Cyclic Subtype': answers.cyclicSubtype,
      'Chosen Days': answers.chosenDays,
      'Days in a cycle': answers.daysInACycle,
      'Days off': answers.daysOff,
      'Days on': answers.daysOn,
      'Daily number of times': answers.dailyNumberOfTimes,
      'Daily number of times manual': answers.dailyNumberOfTimesManual,
      Times: answers.times,
      'Frequency Type': answers.frequency,
      'How often': answers.howOften,
    },
  }),
  ReminderTime: ({ times }) => ({
    eventName: 'reminderTimesScreenSubmit',
    properties: { Times: times },
  }),
  StartDateNumberOfDays: ({ startDate, numberOfDays }) => ({
    eventName: 'addDurationMedicationDays',
    properties: { 'Start date': startDate, 'Number of days': numberOfDays },
  }),
  StartDateNumberOfCycles: ({ startDate, numberOfCycles }) => ({
    eventName: 'addDurationMedicationCycles',
    properties: { 'Start date': startDate, 'Number of cycles': numberOfCycles },
  }),
  AsRequiredMedication: (answers) => ({
    eventName: 'addAsRequiredMedication',
    properties: {
      ...dosageProperties(answers),
      'Start date': answers.startDate,
      Time: answers.time,
    },
  }),
}
