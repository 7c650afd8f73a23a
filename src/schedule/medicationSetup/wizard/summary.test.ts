/*
 * Checks the one-line summary of a medication against expected English sentences. Each row gives
 * some answers, which are laid over the initial medication, so the rows also show what is left out
 * when answers are missing.
 */
import { initialState } from '../../initialState'
import type { StepAnswers } from './stepsData'
import { summaryOf } from './summary'

// Edge cases: a dosage without a unit is dropped, days off of 0 still count as given, and a
// leftover cyclicSubtype is ignored when the frequency is DAILY. Weekdays count from Monday as 0,
// so 6 is Sunday and the keys 4, 0 and 2 must read Monday, Wednesday and Friday.
test.each<[string, StepAnswers]>([
  ['Senna', { dosage: '5' }],
  [
    'Senna, 500 mg per dose, Every Monday, Wednesday and Friday, 2 times a day (08:00 and 20:00), 10 days',
    {
      dosage: '500',
      dosageUnit: 'mg',
      frequency: 'SPECIFIC_DAYS',
      chosenDays: { 4: true, 0: true, 2: true },
      dailyNumberOfTimes: 2,
      times: ['08:00', '20:00'],
      numberOfDays: '10',
    },
  ],
  ['Senna, Every Sunday', { frequency: 'SPECIFIC_DAYS', chosenDays: { 6: true } }],
  ['Senna, Every 2 months', { frequency: 'INTERVAL_DAYS', howOften: 'EVERY_2_MONTHS' }],
  ['Senna, 3 days on, 25 days off', { frequency: 'CYCLIC', cyclicSubtype: '3_ON_25_OFF' }],
  [
    'Senna, 14 days on, 0 days off',
    {
      frequency: 'CYCLIC',
      cyclicSubtype: 'CUSTOM_PART_OF_A_TREATMENT_CYCLE',
      daysOn: '14',
      daysOff: '0',
    },
  ],
  [
    'Senna, Daily, 1 time a day (08:00), 1 day',
    {
      frequency: 'DAILY',
      cyclicSubtype: '21_ON_7_OFF',
      dailyNumberOfTimes: 1,
      times: ['08:00'],
      numberOfDays: '1',
    },
  ],
  [
    'Senna, 7 times a day',
    { dailyNumberOfTimes: 'OTHER', dailyNumberOfTimesManual: '7', numberOfDays: '' },
  ],
])('reads "%s"', (summary, answers) => {
  // The answers are spread last, so they win over the initial values.
  expect(summaryOf({ ...initialState.medicationToAdd, name: 'Senna', ...answers })).toBe(summary)
})
