import { initialState } from '../../initialState'
import type { FrequencyValues } from '../types'
import { currentStep, firstPosition, stepBack, stepForward } from './stepMachine'
import type { StepAnswers } from './stepsData'
import {
  asRequiredAnswers,
  asRequiredValues,
  frequencyAnswers,
  frequencyValues,
  reminderTimeAnswers,
  reminderTimeValues,
} from './stepValues'

const dose = { dosage: '5', dosageUnit: 'mg' }

/** Twice a day for ten days, gone through to the last step and then two steps back. */
function backAtFrequency() {
  const wizard = {
    position: firstPosition(false),
    medication: initialState.medicationToAdd,
    back: () => (wizard.position = stepBack(wizard.position)),
    next(answers: StepAnswers) {
      const answered = { ...wizard.medication, ...answers }
      const { position, forgotten } = stepForward(wizard.position, answered)
      Object.assign(wizard, { position, medication: { ...answered, ...forgotten } })
      return currentStep(position)
    },
    answerFrequency: (values: Partial<FrequencyValues>): string =>
      wizard.next(
        frequencyAnswers({ ...frequencyValues(wizard.medication), ...values }, wizard.medication),
      ),
    reminders: () => reminderTimeValues(wizard.medication, '2026-06-17'),
  }
  wizard.next(dose)
  wizard.answerFrequency({ isCyclic: 'NonCyclic', frequency: 'DAILY', dailyNumberOfTimes: 2 })
  wizard.next({ times: ['08:00', '20:30'], startDate: '2026-06-17', numberOfDays: '10' })
  wizard.back()
  wizard.back()
  return wizard
}

test('steps that are answered again in the same way keep all that came after them', () => {
  const wizard = backAtFrequency()
  wizard.back()
  expect(wizard.next(dose)).toBe('Frequency')
  expect(wizard.answerFrequency({})).toBe('ReminderTime')
  expect(wizard.next(reminderTimeAnswers(wizard.reminders()))).toBe('StartDateNumberOfDays')
  expect(wizard.medication).toMatchObject({ times: ['08:00', '20:30'], numberOfDays: '10' })
})

test('another number of doses asks for each reminder anew', () => {
  const wizard = backAtFrequency()
  wizard.answerFrequency({ dailyNumberOfTimes: 'OTHER', dailyNumberOfTimesManual: '3' })
  expect(wizard.reminders().times).toEqual([null, null, null])
})

test('a change to cycles forgets the number of days, which would cut the treatment short', () => {
  const wizard = backAtFrequency()
  wizard.answerFrequency({ isCyclic: 'Cyclic', cyclicSubtype: '21_ON_7_OFF' })
  expect(wizard.medication).toMatchObject({
    frequency: 'CYCLIC',
    times: null,
    startDate: null,
    numberOfDays: null,
  })
  expect(wizard.next({ times: ['09:00', '21:00'] })).toBe('StartDateNumberOfCycles')
  expect(frequencyValues(wizard.medication).frequency).toBeNull()
})

test.each([
  ['2026-06-16', '2026-06-16T14:25:00.000Z'],
  ['2026-06-17', '2026-06-17T14:25:00.000Z'],
  ['2026-06-18', '2026-06-17T14:25:00.000Z'],
] as const)('with %s selected, an as-needed dose is proposed and started at %s', (day, time) => {
  const values = asRequiredValues(
    { ...initialState.medicationToAdd, ...dose },
    day,
    new Date('2026-06-17T14:25:40Z'),
  )
  expect(asRequiredAnswers(values)).toMatchObject({ frequency: 'AS_NEEDED', time, startDate: time })
})

test('after saves that failed, one step back leads to the step before the last', () => {
  const wizard = backAtFrequency()
  for (let presses = 0; presses < 4; presses += 1) wizard.next({})
  expect(currentStep(wizard.position)).toBe('StartDateNumberOfDays')
  expect(currentStep(wizard.back())).toBe('ReminderTime')
})
