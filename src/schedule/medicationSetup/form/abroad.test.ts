import { addDays, formatTime } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { startOfDay } from '@/core/time/days'
import { DAY, MINUTE } from '@/core/time/durations'
import { atClockTime, toWallTime } from '@/core/time/wallTime'
import { unloggedDoses } from '@backend/schedule/doses'
import { addMedication, recordOf } from '@backend/schedule/medications'
import { emptyPlan } from '@backend/schedule/pastPlan'
import { setPhoneZone } from '@test/phoneZone'
import { formatMedicationData } from '../../carePlan/formatMedicationData'
import { parseMedicationData } from '../../carePlan/parseMedicationData'
import type { MedicationData } from '../../carePlan/types'
import type { ScheduleEvent } from '../../events/types'
import { initialState } from '../../initialState'
import type { EditedValues } from '../types'
import { initialValuesOf } from './initialValues'
import { lastDayOf } from './lastDay'
import { completedData, editedData } from './medicationData'
import { nextDoseDay } from './nextDoseDay'
import { withNewerMedication } from './withNewerMedication'

/** A medication as the backend holds it, and when its next doses are due. */
function add(body: object, today: CalendarDate) {
  const plan = emptyPlan()
  const medication = addMedication(plan, JSON.parse(JSON.stringify(body)), 0)
  const from = Date.parse(`${today}T11:55Z`)
  const doses = unloggedDoses(plan, { from: startOfDay(from).getTime(), to: from + 14 * DAY })
  const events = doses.map((dose) => ({ ...dose, type: 'medication' }) as ScheduleEvent)
  const moments = doses.map(({ date }) => Date.parse(date)).sort()
  return { medication, events, due: moments.filter((moment) => moment >= from) }
}

function openForm(body: object, today: CalendarDate, zone: string) {
  const { medication: saved, events, due } = add(body, today)
  const parsed = parseMedicationData(recordOf(saved, today))
  const medication = { ...initialState.medication, ...parsed }
  const now = new Date(`${today}T11:55Z`)
  const doseDay = nextDoseDay(events, saved.medicationId, now)
  const values = initialValuesOf(medication, { zone, now, nextDoseDay: doseDay })
  const dueWith = (data: MedicationData) => add(formatMedicationData(data), today).due
  const dueAfter = (changed: EditedValues) => dueWith(editedData(changed, medication))
  function stop() {
    const lastDay = lastDayOf(medication, values, [today, today])
    return { lastDay, left: dueWith(completedData(values, medication, lastDay)) }
  }
  return { medication, values, due, dueAfter, stop }
}

const clockTimes = (moments: (number | string)[]) =>
  [...new Set(moments.map((moment) => formatTime(moment)))].sort()

const underWay = () => ({ startDate: '2025-09-15' })
const shortCourse = (today: CalendarDate) => ({
  startDate: addDays(today, 2),
  endDate: addDays(today, 8),
})
const bare = { name: 'Letrozole', dosage: '10', dosageUnit: 'mg' }
const times = ['02:10', '08:00', '20:00']

describe.each([
  ['Europe/London', 'America/New_York'],
  ['America/New_York', 'Europe/London'],
  ['Europe/London', 'Pacific/Auckland'],
  ['Pacific/Auckland', 'America/New_York'],
  ['Europe/London', 'Asia/Kolkata'],
])('a medication of %s, opened in %s', (timezone, here) => {
  setPhoneZone(here)

  test.each([
    ['daily', underWay, { frequency: 'DAILY' }],
    ['daily for a week', shortCourse, { frequency: 'DAILY' }],
    ['every three days', underWay, { frequency: 'INTERVAL_DAYS', days: ['3'] }],
    ['on weekdays', underWay, { frequency: 'SPECIFIC_DAYS', days: ['0', '3'] }],
    ['on weekdays for a week', shortCourse, { frequency: 'SPECIFIC_DAYS', days: ['0', '3'] }],
  ])('%s shows when it is due, and a changed time moves no other dose', (_, span, rhythm) => {
    const { frequency, days } = { days: [], ...rhythm }
    // Since the first dose the clocks of one zone have changed, or of both.
    for (const today of ['2026-01-20', '2026-03-10', '2026-04-10', '2026-10-05'] as const) {
      const body = { ...bare, timezone, frequency, schedule: { days, times }, ...span(today) }
      const { values, due, dueAfter } = openForm(body, today, here)
      expect(clockTimes(values.times)).toEqual(clockTimes(due))

      for (const time of values.times) {
        const later = toWallTime(Date.parse(time) + 10 * MINUTE)
        const changed = values.times.map((one) => (one === time ? later : one))
        const isChanged = (moment: number) => formatTime(moment) === formatTime(time)
        expect(dueAfter({ ...values, times: changed })).toEqual(
          due.map((moment) => (isChanged(moment) ? moment + 10 * MINUTE : moment)),
        )
      }
    }
  })

  test('keeps the doses that are named as it is stopped, and none after that day', () => {
    for (const today of ['2026-01-20', '2026-03-28', '2026-10-24'] as const) {
      const body = { ...bare, timezone, frequency: 'DAILY', schedule: { times }, ...underWay() }
      const { due, stop } = openForm(body, today, here)
      const { lastDay, left } = stop()
      const end = new Date(`${lastDay.shown}T${lastDay.time ?? '23:59'}`).getTime()
      expect(lastDay.shown).toBe(today)
      expect(left).toEqual(due.filter((dose) => dose <= end))
    }
  })
})

describe('on the eve of a clock change', () => {
  setPhoneZone('America/New_York')

  test.each([
    ['there', 'Europe/London', '2026-10-24', ['13:00', '22:00'], ['08:00', '17:00']],
    ['here', 'Europe/London', '2026-10-31', ['12:00', '21:00'], ['08:00', '17:00']],
    ['here alone', 'Asia/Kolkata', '2026-03-07', ['18:30', '22:30'], ['08:00', '12:00']],
  ] as const)(
    '%s (%s) a medicine shows when it is due today, and is due then each day once it is changed',
    (_, timezone, today, [first, second], [shown, other]) => {
      const schedule = { times: [first, second] }
      const body = { ...bare, timezone, frequency: 'DAILY', schedule, ...underWay() }
      const { values, due, dueAfter } = openForm(body, today, 'America/New_York')
      expect(values.times.map((time) => formatTime(time))).toEqual([shown, other])
      expect(dueAfter({ ...values, dosage: '20' })).toEqual(due)

      const changed = dueAfter({
        ...values,
        times: [atClockTime(values.times[0], '08:20'), values.times[1]],
      })
      expect(changed[1]).toBe(due[1])
      expect(clockTimes(changed)).toEqual(['08:20', other])
    },
  )

  test.each([
    ['08:20', '2026-10-24T12:20Z'],
    ['07:30', '2026-10-25T11:30Z'],
  ])(
    'beside a dose of the night a time that is changed to %s is next due at %s, and no other moves',
    (time, next) => {
      const schedule = { times: ['02:30', '13:00'] }
      const body = {
        ...bare,
        timezone: 'Europe/London',
        frequency: 'DAILY',
        schedule,
        ...underWay(),
      }
      const { values, due, dueAfter } = openForm(body, '2026-10-24', 'America/New_York')
      expect(values.times.map((shown) => formatTime(shown))).toEqual(['22:30', '08:00'])
      const times = [values.times[0], atClockTime(values.times[1], time)]
      const others = due.filter((_, place) => place % 2 === 1)
      const changed = dueAfter({ ...values, times })
      expect(changed.filter((moment) => others.includes(moment))).toEqual(others)
      expect(changed.find((moment) => !others.includes(moment))).toBe(Date.parse(next))
    },
  )

  test('a medicine that is not due today shows when it is next', () => {
    const schedule = { days: [0], times: ['13:00', '22:00'] }
    const timezone = 'Europe/London'
    const body = { ...bare, timezone, frequency: 'SPECIFIC_DAYS', schedule, ...underWay() }
    const { values } = openForm(body, '2026-10-24', 'America/New_York')
    expect(clockTimes(values.times)).toEqual(['09:00', '18:00'])
  })
})

describe('a form that was left open during a flight', () => {
  setPhoneZone('Asia/Tokyo')

  test.each([
    ['kept', 'Europe/London', ['09:30', '19:00']],
    ['adjusted', 'Asia/Tokyo', ['09:30', '11:00']],
  ])('saves what it shows once the schedule was %s', (_, timezone, shown) => {
    const today = '2026-06-17'
    const body = {
      ...bare,
      frequency: 'DAILY',
      startDate: today,
      schedule: { times: ['08:00', '11:00'] },
    }
    const { values: opened } = openForm(
      { ...body, timezone: 'Europe/London' },
      today,
      'Europe/London',
    )
    const typed = { ...opened, times: [atClockTime(today, '09:30'), opened.times[1]] }

    const landed = openForm({ ...body, timezone }, today, 'Asia/Tokyo')
    const values = withNewerMedication(typed, { opened, newer: landed.values })
    expect(values.times.map((time) => formatTime(time))).toEqual(shown)
    expect(clockTimes(landed.dueAfter(values))).toEqual(shown)
  })
})

describe('a dose that falls on the evening before', () => {
  setPhoneZone('America/New_York')

  test('keeps its day of the month when its time is changed', () => {
    const body = {
      ...bare,
      timezone: 'Europe/London',
      frequency: 'INTERVAL_MONTHS',
      startDate: '2026-03-01',
      schedule: { days: [], times: ['02:00'], months: 1 },
    }
    const { values, due, dueAfter } = openForm(body, '2026-06-25', 'America/New_York')
    expect(due.map((moment) => formatTime(moment))).toEqual(['21:00'])
    const later = atClockTime(values.times[0], '21:15')
    expect(dueAfter({ ...values, times: [later] })).toEqual([due[0] + 15 * MINUTE])
  })
})

const daily = { frequency: 'DAILY' }
const onFridays = { frequency: 'SPECIFIC_DAYS', days: ['4'] }
const inCycles = {
  frequency: 'CYCLIC',
  days: Array.from({ length: 14 }, (_, day) => String(day)),
  recurringSchedule: { lengthDays: 21 },
}
const [london, newYork, india] = ['Europe/London', 'America/New_York', 'Asia/Kolkata']
const inLondon = (...times: string[]) => ({ timezone: london, times })
const inNewYork = (...times: string[]) => ({ timezone: newYork, times })
const inIndia = (...times: string[]) => ({ timezone: india, times })

describe.each([
  { set: inLondon('08:00', '20:00'), typed: inIndia('12:30', '00:30') },
  {
    set: inLondon('08:00', '20:00'),
    typed: inIndia('08:00', '20:00'),
    saved: inIndia('08:00', '20:00'),
  },
  {
    set: inLondon('08:00', '20:00'),
    typed: inIndia('08:00', '00:30'),
    saved: inLondon('03:30', '20:00'),
  },
  {
    set: inLondon('03:30', '20:00'),
    typed: inIndia('08:00', '20:00'),
    saved: inIndia('08:00', '20:00'),
  },
  {
    set: inLondon('08:00', '20:00'),
    typed: inNewYork('03:00', '16:00'),
    saved: inNewYork('03:00', '16:00'),
  },
  { set: inNewYork('20:00'), typed: inLondon('08:00'), saved: inLondon('08:00'), rhythm: inCycles },
  { set: inIndia('08:00'), typed: inNewYork('22:00'), saved: inIndia('07:30') },
  { set: inLondon('20:00'), typed: inIndia('00:45'), saved: inLondon('20:15') },
  {
    set: inNewYork('20:00'),
    typed: inLondon('08:00'),
    saved: { ...inLondon('08:00'), days: ['5'], startDate: '2025-09-16' },
    rhythm: onFridays,
  },
  {
    set: inLondon('20:00'),
    typed: inNewYork('21:00'),
    saved: inNewYork('21:00'),
    rhythm: onFridays,
  },
])(
  '$set.times of $set.timezone, changed in $typed.timezone to $typed.times',
  ({ set, typed, saved, rhythm = daily }) => {
    setPhoneZone(typed.timezone)

    test('keeps what was left alone, and is due as it is shown', () => {
      const { days = [], ...fields } = { days: undefined, ...rhythm }
      const { startDate } = underWay()
      const expected = { ...set, days, startDate, ...saved }
      const body = { ...bare, ...fields, startDate, timezone: set.timezone }
      const { values, medication } = openForm(
        { ...body, schedule: { days, times: set.times } },
        '2026-06-17',
        typed.timezone,
      )
      const times = values.times.map((time, place) => atClockTime(time, typed.times[place]))
      const { timezone, schedule, ...sent } = formatMedicationData(
        editedData({ ...values, times }, medication),
      )
      const sentDays = schedule?.days.map(String)
      expect({ timezone, ...schedule, days: sentDays, startDate: sent.startDate }).toEqual(expected)
    })
  },
)
