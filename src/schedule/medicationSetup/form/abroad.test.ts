import { addDays, formatTime } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { DAY, MINUTE } from '@/core/time/durations'
import { atClockTime, toWallTime } from '@/core/time/wallTime'
import { unloggedDoses } from '@backend/schedule/doses'
import { addMedication, recordOf } from '@backend/schedule/medications'
import { emptyPlan } from '@backend/schedule/pastPlan'
import { setPhoneZone } from '@test/phoneZone'
import { formatMedicationData } from '../../carePlan/formatMedicationData'
import { parseMedicationData } from '../../carePlan/parseMedicationData'
import { initialState } from '../../initialState'
import type { EditedValues } from '../types'
import { initialValuesOf } from './initialValues'
import { editedData } from './medicationData'
import { withNewerMedication } from './withNewerMedication'

/** A medication as the backend holds it, and when its next doses are due. */
function add(body: object, today: CalendarDate) {
  const plan = emptyPlan()
  const medication = addMedication(plan, JSON.parse(JSON.stringify(body)), 0)
  const from = Date.parse(`${today}T11:55Z`)
  const due = unloggedDoses(plan, { from, to: from + 14 * DAY }).map(({ date }) => Date.parse(date))
  return { medication, due: due.sort() }
}

function openForm(body: object, today: CalendarDate, zone: string) {
  const { medication: saved, due } = add(body, today)
  const parsed = parseMedicationData(recordOf(saved, today))
  const medication = { ...initialState.medication, ...parsed }
  const values = initialValuesOf(medication, zone, new Date(`${today}T11:55Z`))
  const dueAfter = (changed: EditedValues) =>
    add(formatMedicationData(editedData(changed, medication)), today).due
  return { values, due, dueAfter }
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
