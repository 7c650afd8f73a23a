import { initialState } from '../../initialState'
import type { FrequencyValues } from '../types'
import { dosageAnswers, frequencyValues } from '../wizard/stepValues'
import type { ErrorMap } from './errorMap'
import {
  frequencyValidationScheme,
  reminderTimeValidation,
  startDateNumberOfDaysValidationScheme,
  validateDosage,
} from './wizardRules'

/** Each error by the last word of its key. */
const brief = (errors: ErrorMap) =>
  Object.fromEntries(
    Object.entries(errors).map(([field, key]) => [field, String(key).split('.').pop()]),
  )

const dose = { dosage: '5', dosageUnit: 'mg', howToTake: null, notes: '' }

test.each([
  ['1,50', '1.5'],
  ['0,125', '0.125'],
  ['1,0005', '1.0005'],
  ['007', '7'],
  ['100', '100'],
  ['10.0', '10'],
  [',5', '0.5'],
  ['12abc', '12'],
  ['0.0000001', '0.0000001'],
])('the dose "%s" passes and is handed on as "%s"', (dosage, plain) => {
  expect(validateDosage({ ...dose, dosage })).toEqual({})
  expect(dosageAnswers({ ...dose, dosage })).toMatchObject({
    dosage: plain,
    howToTake: 'NOT_APPLICABLE',
  })
})

test.each([
  ['', 'required'],
  ['0,0', 'positive'],
  ['-5', 'positive'],
  ['Infinity', 'positive'],
  ['1/2', 'positive'],
  ['1.000,5', 'positive'],
  ['1,000', 'positive'],
  ['12,500 mg', 'positive'],
  ['10-20', 'positive'],
  ['1e3', 'positive'],
  ['1234567890123', 'limit'],
  ['0000000000000', 'positive'],
])('the dose "%s" is refused as "%s"', (dosage, error) => {
  expect(brief(validateDosage({ ...dose, dosage }))).toEqual({ dosage: error })
})

test('a dose needs its unit, and notes of at most 300 characters', () => {
  expect(validateDosage({ ...dose, notes: 'x'.repeat(300) })).toEqual({})
  expect(validateDosage({ ...dose, dosageUnit: null, notes: 'x'.repeat(301) })).toEqual({
    dosageUnit: expect.stringMatching(/required$/),
    notes: "Note can't be more than 300 characters long",
  })
})

const typedCount = (dailyNumberOfTimesManual: string) =>
  ({
    isCyclic: 'NonCyclic',
    frequency: 'DAILY',
    dailyNumberOfTimes: 'OTHER',
    dailyNumberOfTimesManual,
  }) as const
const customDays = { isCyclic: 'Cyclic', cyclicSubtype: 'CUSTOM_CYCLE_DAYS' } as const
const onAndOff = { isCyclic: 'Cyclic', cyclicSubtype: 'CUSTOM_PART_OF_A_TREATMENT_CYCLE' } as const
const weekdays = { isCyclic: 'NonCyclic', frequency: 'SPECIFIC_DAYS' } as const

test.each<[Partial<FrequencyValues>, object]>([
  [{ dailyNumberOfTimes: null }, { isCyclic: 'required', dailyNumberOfTimes: 'required' }],
  [{ isCyclic: 'Cyclic' }, { cyclicSubtype: 'required' }],
  [{ isCyclic: 'Cyclic', cyclicSubtype: '21_ON_7_OFF' }, {}],
  [
    { ...onAndOff, daysOn: '3.5' },
    { daysOn: 'invalid', daysOff: 'required' },
  ],
  [{ ...onAndOff, daysOn: '0', daysOff: '07' }, {}],
  [{ ...onAndOff, daysOn: '1000', daysOff: '999' }, { daysOn: "Can't be more than 999" }],
  [customDays, { daysInACycle: 'required', chosenDays: 'required' }],
  [{ ...customDays, daysInACycle: '3', chosenDays: { 2: true } }, {}],
  [{ ...customDays, daysInACycle: '3', chosenDays: { 3: true } }, { chosenDays: 'required' }],
  [{ isCyclic: 'NonCyclic' }, { frequency: 'required' }],
  [{ isCyclic: 'NonCyclic', frequency: 'INTERVAL_DAYS' }, { howOften: 'required' }],
  [{ ...weekdays, chosenDays: { 6: true } }, {}],
  [{ ...weekdays, chosenDays: { 7: true } }, { chosenDays: 'required' }],
  [typedCount('20'), {}],
  [typedCount('21'), { dailyNumberOfTimesManual: 'exceedLimit' }],
  ...['', '0', '-3', '2.5', '2x'].map((text): [Partial<FrequencyValues>, object] => [
    typedCount(text),
    { dailyNumberOfTimesManual: 'invalid' },
  ]),
])('the frequency %j has the errors %j', (values, errors) => {
  const onceADay = frequencyValues({ ...initialState.medicationToAdd, dailyNumberOfTimes: 1 })
  expect(brief(frequencyValidationScheme({ ...onceADay, ...values }))).toEqual(errors)
})

test('reminders in the same minute are all refused, whatever their day and second', () => {
  const times = ['2026-06-17T12:00:10Z', '2026-06-18T12:00:50Z', '2026-06-17T13:00:00Z', null, null]
  const [duplicate, missing] = [
    'Please select a different time for each reminder',
    'Please select time',
  ]
  expect(reminderTimeValidation({ times })).toEqual({
    times: [duplicate, duplicate, null, missing, missing],
  })
  expect(reminderTimeValidation({ times: times.slice(1, 3) })).toEqual({})
})

test.each([
  ['numberOfDays', '', undefined],
  ['numberOfDays', '14', undefined],
  ['numberOfDays', '1.5', 'invalid'],
  ['numberOfDays', '1,5', 'invalid'],
  ['numberOfDays', '0', 'positive'],
  ['numberOfDays', '9999', undefined],
  ['numberOfDays', '12345', "Can't be more than 9999"],
  ['numberOfCycles', '', undefined],
  ['numberOfCycles', '6', undefined],
  ['numberOfCycles', '1.5', 'invalid'],
  ['numberOfCycles', '0', 'positive'],
])('the %s "%s" has the error %s', (field, text, error) => {
  const errors = startDateNumberOfDaysValidationScheme({ startDate: '2026-06-17', [field]: text })
  expect(brief(errors)).toEqual({ [field]: error })
})
