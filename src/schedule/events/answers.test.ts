import type { CalendarDate } from '@/core/time/dates'
import { aDose, aMedication, anAppointment, answersTo, aQuestionnaire } from '@test/scheduleRecords'
import { daysToKeep, withAnswer } from './answers'
import { formatScheduleEvents } from './items'
import { keyOf } from './kinds'
import type { MedicationEvent, ScheduleData } from './types'
import { daysFrom } from './windows'

const TODAY = '2026-06-17'
const inJune = (day: number): CalendarDate => `2026-06-${day}`

type Known = ReturnType<typeof withAnswer>
/** Its number, its first and last day in June, and what it holds. */
type Answer = [run: number, first: number, last: number, data: Partial<ScheduleData>]

function take(known: Known, [run, first, last, data]: Answer) {
  // As it comes over the line, where nothing stays the same object.
  const sent = JSON.parse(JSON.stringify(data))
  const events = formatScheduleEvents({ ...sent, constants: { medicationHowToTakeMethods: [] } })
  const days = daysFrom(inJune(first), inJune(last))
  return withAnswer(known, { ...days, run, events }, daysToKeep(TODAY, TODAY))
}

const after = (...answers: Answer[]) => answers.reduce(take, { events: [], shown: {} })

const dosesOn = (...days: number[]) => ({
  medication_events: days.map((day) => aDose(`${day}`, `${inJune(day)}T08:00`)),
})
const daysAfter = (...answers: Answer[]) =>
  after(...answers)
    .events.map((item) => Number(keyOf(item).split('-')[1]))
    .sort()

test('an answer replaces the events of its own days, and what lies far off is dropped', () => {
  const first: Answer = [1, 13, 24, dosesOn(13, 16, 17, 18, 24)]
  expect(daysAfter(first, [2, 17, 18, dosesOn(18)])).toEqual([13, 16, 18, 24])
  expect(daysAfter(first, [2, 25, 30, dosesOn(25, 30)])).toEqual([13, 16, 17, 18, 24])
  expect(daysAfter([1, 10, 30, dosesOn(12, 13, 24, 25)])).toEqual([13, 24])
})

test('an older answer fills only the days of which no newer one has told', () => {
  const newer: Answer = [2, 17, 17, dosesOn()]
  expect(daysAfter(newer, [1, 16, 18, dosesOn(16, 17, 18)])).toEqual([16, 18])
})

test('an appointment that was moved stands on its new day alone', () => {
  const on = (day: number) => ({ appointments: [anAppointment('a', `${inJune(day)}T10:00`)] })
  const { events } = after([1, 16, 16, on(16)], [2, 20, 20, on(20)])
  expect(events).toMatchObject([{ startDate: expect.stringContaining(inJune(20)) }])
})

test('a questionnaire of several days stands as the newest answer for any of them has it', () => {
  const open = aQuestionnaire('15', inJune(15))
  const completed = { ...open, logs: answersTo('abcdef', `${TODAY}T09:00`) }
  const newer: Answer = [2, 17, 17, { questionnaire_events: [completed] }]
  const older: Answer = [1, 14, 17, { questionnaire_events: [open] }]
  expect(after(newer, older).events).toMatchObject([{ isCompleted: true }])
  expect(after(older, newer).events).toMatchObject([{ isCompleted: true }])
  expect(daysAfter(older, [2, 17, 17, {}])).toEqual([])
})

const log = { date: '2026-06-17T12:05:00Z', timezone: 'Europe/London' }

test.each<Partial<MedicationEvent>>([
  { status: 'SKIPPED' },
  { log: null },
  { log: { ...log, notes: 'With milk' } },
  { medication: aMedication({ name: 'B', schedule: { days: [], times: ['09:00:00'] } }) },
])('an answer gives new data only to the card whose dose now has %j', (change) => {
  const doses = (fields?: Partial<MedicationEvent>) => ({
    medication_events: [
      aDose('A', `${TODAY}T08:00`),
      aDose('B', `${TODAY}T09:00`, { log, ...fields }),
    ],
  })
  const before = after([1, 17, 17, doses()])
  const [unchanged, changed] = take(before, [2, 17, 17, doses(change)]).events
  expect(unchanged).toBe(before.events[0])
  expect(changed).toMatchObject(change)
})
