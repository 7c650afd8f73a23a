import { addDays, formatCalendarDate, formatTime } from '@/core/time/dates'
import { atClockTime } from '@/core/time/wallTime'
import { isTakenOn } from '@backend/schedule/doseDays'
import { addMedication, recordOf } from '@backend/schedule/medications'
import { emptyPlan } from '@backend/schedule/pastPlan'
import type { Medication } from '@backend/schedule/types'
import { formatMedicationData } from '../../carePlan/formatMedicationData'
import { parseMedicationData } from '../../carePlan/parseMedicationData'
import { getMedicationData } from '../../carePlan/selectors'
import type { MedicationData, MedicationRecord } from '../../carePlan/types'
import { initialState } from '../../initialState'
import type { EditedValues, FrequencyValues } from '../types'
import { validateMedication } from '../validation/validateMedication'
import type { StepAnswers } from '../wizard/stepsData'
import { frequencyAnswers, frequencyValues } from '../wizard/stepValues'
import { initialValuesOf } from './initialValues'
import { lastDayOf } from './lastDay'
import { completedData, editedData } from './medicationData'
import { timesForCount } from './timesForCount'

const HOME = 'America/New_York'
// A Sunday, on which the clocks there skip from 02:00 to 03:00.
const START = '2026-03-08'
const now = new Date('2026-03-10T15:00:00Z')

const send = (data: MedicationData) =>
  addMedication(
    emptyPlan(),
    JSON.parse(JSON.stringify({ ...formatMedicationData(data), timezone: data.timezone ?? HOME })),
    0,
  )

function addByWizard(answers: Partial<FrequencyValues>, later: StepAnswers = {}) {
  const blank = initialState.medicationToAdd
  return send({
    ...frequencyAnswers({ ...frequencyValues(blank), ...answers }, blank),
    ...{ name: 'Senna', externalId: '7', dosage: '7.5', dosageUnit: 'mg', howToTake: 'WITH_FOOD' },
    ...{ startDate: START, times: ['20:00', '02:30'], ...later },
  })
}

function openForm(saved: Medication, change: Partial<MedicationRecord> = {}) {
  const parsed = parseMedicationData({ ...recordOf(saved, '2026-03-10'), ...change })
  const myCare = { ...initialState, medication: { ...initialState.medication, ...parsed } }
  const medication = getMedicationData({ myCare })
  const values = initialValuesOf(medication, { zone: HOME, now })
  const errorsOf = (edits: Partial<EditedValues> = {}) =>
    validateMedication({ ...values, ...edits }, { medication, initialValues: values }, '2026-03-10')
  return { medication, values, errorsOf }
}

/** The days with doses among the first seventy, counted from 0. */
const doseDays = (medication: Medication) =>
  [...Array(70).keys()].filter((day) => isTakenOn(addDays(START, day), medication))

const regular = { isCyclic: 'NonCyclic' } as const
const daily = { ...regular, frequency: 'DAILY' } as const
const weekdays = {
  ...regular,
  frequency: 'SPECIFIC_DAYS',
  chosenDays: { 0: true, 4: true },
} as const
const every = (howOften: FrequencyValues['howOften']) =>
  ({ ...regular, frequency: 'INTERVAL_DAYS', howOften }) as const
const cycle = (cyclicSubtype: FrequencyValues['cyclicSubtype'], values: Partial<FrequencyValues>) =>
  ({ isCyclic: 'Cyclic', cyclicSubtype, ...values }) as const
const onAndOff = cycle('CUSTOM_PART_OF_A_TREATMENT_CYCLE', { daysOn: '2', daysOff: '8' })
const cycleDays = (chosenDays: FrequencyValues['chosenDays']) =>
  cycle('CUSTOM_CYCLE_DAYS', { daysInACycle: '5', chosenDays })

test.each<[string, Partial<FrequencyValues>, StepAnswers, number[]]>([
  ['daily', daily, { numberOfDays: '3' }, [0, 1, 2]],
  ['at a time that the first day skips', daily, { numberOfDays: '2', times: ['02:30'] }, [0, 1]],
  ['every three days', every('EVERY_3_DAYS'), { numberOfDays: '10' }, [0, 3, 6, 9]],
  ['every four weeks', every('EVERY_4_WEEKS'), {}, [0, 28, 56]],
  ['every month', every('EVERY_MONTH'), {}, [0, 31, 61]],
  ['on weekdays', weekdays, { numberOfDays: '9' }, [1, 5, 8]],
  [
    'on a weekday, after a cycle was tried',
    { ...onAndOff, ...weekdays, chosenDays: { 4: true, 20: true } },
    { numberOfDays: '14' },
    [5, 12],
  ],
  [
    'in a fixed cycle',
    cycle('3_ON_25_OFF', { daysOn: '3', daysOff: '25' }),
    {},
    [0, 1, 2, 28, 29, 30, 56, 57, 58],
  ],
  ['some days on, some off', onAndOff, { numberOfCycles: '2' }, [0, 1, 10, 11]],
  [
    'on chosen days of a cycle',
    cycleDays({ 0: true, 3: true }),
    { numberOfCycles: '2' },
    [0, 3, 5, 8],
  ],
  [
    'on the first days of a cycle, after Sunday was tried',
    cycleDays({ 0: true, 1: true, 6: true }),
    { numberOfCycles: '2' },
    [0, 1, 5, 6],
  ],
  [
    'as needed',
    {},
    { frequency: 'AS_NEEDED', times: null, startDate: '2026-03-09T02:00:00.000Z' },
    [],
  ],
])(
  'a medication added %s keeps its doses when the form saves it again',
  (_, answers, later, days) => {
    const added = addByWizard(answers, later)
    const { medication, values, errorsOf } = openForm(added)

    expect(doseDays(added)).toEqual(days)
    expect(added.startDate).toBe(START)
    expect(errorsOf()).toEqual({})
    expect(send(editedData(values, medication))).toEqual(added)
  },
)

test('an interval that the app has no choice for is saved as it came', () => {
  const schedule = { days: [5], times: ['08:00:00'] }
  const { medication, values, errorsOf } = openForm(addByWizard(every('EVERY_WEEK')), { schedule })
  expect(errorsOf()).toEqual({})
  expect(send(editedData(values, medication)).schedule).toEqual(schedule)
})

test.each([
  [HOME, ['08:00', '23:30'], '2026-06-01'],
  [undefined, ['08:00', '23:30'], '2026-06-01'],
  ['', ['08:00', '23:30'], '2026-06-01'],
  ['Nowhere/Land', ['08:00', '23:30'], '2026-06-01'],
  ['America/Chicago', ['09:00', '00:30'], '2026-06-01'],
  ['Asia/Tokyo', ['19:00', '10:30'], '2026-05-31'],
])('reminders that were set in %s show as %j from %s', (timezone, times, startDay) => {
  const added = addByWizard(daily, { startDate: '2026-06-01', times: ['23:30', '08:00'] })
  const { values } = openForm(added, { timezone })
  expect(values.times.map((time) => formatTime(time))).toEqual(times)
  expect(formatCalendarDate(values.startDate)).toBe(startDay)
})

test.each([
  ['America/Chicago', '23:30', { 0: true, 5: true }, '2026-06-28'],
  ['Europe/London', '01:00', { 3: true, 5: true }, '2026-06-26'],
  [HOME, '23:30', { 4: true, 6: true }, '2026-06-27'],
])(
  'Friday and Sunday at a time set in %s show, and are changed, as the weekdays on which it falls here',
  (timezone, time, chosenDays, lastDay) => {
    const added = addByWizard(
      { ...regular, frequency: 'SPECIFIC_DAYS', chosenDays: { 4: true, 6: true } },
      { startDate: '2026-06-05', numberOfDays: '23', times: [time] },
    )
    const { medication, values } = openForm(added, { timezone })
    const noon = atClockTime(values.times[0], '12:00')
    expect(values.chosenDays).toEqual(chosenDays)
    expect(send(editedData({ ...values, times: [noon] }, medication))).toMatchObject({
      timezone: HOME,
      endDate: lastDay,
      schedule: { days: Object.keys(chosenDays).map(Number), times: ['12:00:00'] },
    })
  },
)

test('two doses on weekdays of a distant zone stay there, whatever else is changed', () => {
  const added = addByWizard(
    { ...regular, frequency: 'SPECIFIC_DAYS', chosenDays: { 0: true, 3: true } },
    { startDate: '2026-03-09', numberOfDays: '30', times: ['08:00', '20:00'] },
  )
  const inSydney = { ...added, timezone: 'Australia/Sydney' }
  const { medication, values } = openForm(inSydney)
  const nextDay = addDays(values.endDate!, 1)

  expect(formatCalendarDate(values.startDate)).toBe('2026-03-08')
  expect(send(editedData({ ...values, dosage: '20' }, medication))).toEqual({
    ...inSydney,
    dosage: '20',
  })
  expect(send(editedData({ ...values, endDate: nextDay }, medication))).toEqual({
    ...inSydney,
    endDate: addDays(added.endDate!, 1),
  })
})

test.each([
  ['America/New_York', ['08:00', '23:30'], '2026-03-10', { shown: '2026-03-10' }],
  ['Nowhere/Land', ['08:00', '23:30'], '2026-03-10', { shown: '2026-03-10' }],
  ['Asia/Tokyo', ['08:00'], '2026-03-11', { shown: '2026-03-10' }],
  ['America/Los_Angeles', ['23:30'], '2026-03-09', { shown: '2026-03-10' }],
  ['Australia/Sydney', ['08:00', '20:00'], '2026-03-10', { shown: '2026-03-10', time: '05:00' }],
  ['America/Los_Angeles', ['08:00', '23:30'], '2026-03-09', { shown: '2026-03-10', time: '02:30' }],
] as const)(
  'a medicine of %s at %j that is stopped here on 10 March ends there on %s, and here with %j',
  (timezone, times, endDate, end) => {
    const stored = { ...addByWizard(daily, { times: [...times] }), timezone }
    const { medication, values } = openForm(stored)
    const lastDay = lastDayOf(medication, values, ['2026-03-10', '2026-03-20'])
    expect(lastDay).toEqual({ stored: endDate, ...end })
    expect(send(completedData(values, medication, lastDay))).toEqual({ ...stored, endDate })
  },
)

test.each([
  ['2026-03-12', '10', '2026-03-12'],
  ['2026-03-01', '10', START],
  ['2026-04-01', '10', '2026-03-17'],
  ['2026-04-01', '', '2026-03-20'],
] as const)(
  'stopped on 20 March while %s is shown, a course of "%s" days ends on %s',
  (selectedDay, numberOfDays, endDate) => {
    const added = addByWizard(daily, { numberOfDays })
    const { medication, values } = openForm(added)
    const lastDay = lastDayOf(medication, values, [selectedDay, '2026-03-20'])
    expect(lastDay.shown).toBe(endDate)
    expect(send(completedData(values, medication, lastDay))).toEqual({ ...added, endDate })
  },
)

test('a changed dose is checked and saved as a plain number; one that stays is left alone', () => {
  const { medication, values, errorsOf } = openForm(addByWizard(daily), { dosage: 'half' })
  const saved = (dosage: string) => editedData({ ...values, dosage }, medication).dosage

  expect(
    ['half', '2,50', '', 'two', '0'].map((dosage) => Object.keys(errorsOf({ dosage }))),
  ).toEqual([[], [], ['dosage'], ['dosage'], ['dosage']])
  expect(['half', '2,50 mg'].map(saved)).toEqual(['half', '2.5'])
})

test.each<[Partial<FrequencyValues>, Partial<EditedValues>, string[]]>([
  [daily, { numberOfDays: '05', notes: 'x'.repeat(801) }, ['notes', 'numberOfDays']],
  [daily, { numberOfDays: '0', notes: 'x'.repeat(800) }, []],
  [
    daily,
    { dailyNumberOfTimes: 'OTHER', dailyNumberOfTimesManual: '21' },
    ['dailyNumberOfTimesManual'],
  ],
  [weekdays, { chosenDays: {}, numberOfDays: 'x' }, ['chosenDays']],
  [weekdays, { times: [now.toISOString(), now.toISOString()] }, ['times']],
  [
    onAndOff,
    { daysOn: '', daysOff: '-1', numberOfCycles: '1.5' },
    ['daysOff', 'daysOn', 'numberOfCycles'],
  ],
  [onAndOff, { daysOn: '', daysOff: '', numberOfCycles: '2' }, ['daysOff', 'daysOn']],
  [cycleDays({ 3: true }), { daysInACycle: '', chosenDays: {} }, ['chosenDays', 'daysInACycle']],
])('the form refuses the wrong fields (case %#)', (answers, edits, fields) => {
  const { errorsOf } = openForm(addByWizard(answers))
  expect(Object.keys(errorsOf(edits)).sort()).toEqual(fields)
})

test.each([
  [2, 2],
  [5, 5],
  [3.5, 4],
  [1.5, 1],
  [100, 23],
  [-1, 0],
])('a count of %d turns three reminders into %d, and keeps the first', (count, length) => {
  const times = ['2026-03-08T12:00:00.000Z', '2026-03-08T16:00:00.000Z', '2026-03-08T20:00:00.000Z']
  const changed = timesForCount(times, count, now)
  expect(changed).toHaveLength(length)
  expect(changed.slice(0, 3)).toEqual(times.slice(0, length))
})
