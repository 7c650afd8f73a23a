import { appBecameActive, appWentToBackground } from '@/core/activity/actions'
import { setModal } from '@/core/modals/actions'
import { logUserOut } from '@/core/signIn/actions'
import { MINUTE } from '@/core/time/durations'
import { setSelectedLogDate } from '@/tracking/log/actions'
import { getSelectedLogDate } from '@/tracking/log/selectors'
import { fakeHttp } from '@test/fakeHttp'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { createSignedInStore } from '@test/signedInStore'
import { setSelectedScheduleDate } from '../events/actions'
import { getChosenScheduleDate, getSelectedScheduleDate } from '../events/selectors'
import { updatePreviousCalendarDates } from './actions'
import { daysOlderThan, nearestIndex, windowAround } from './calendarWindow'
import { getCalendarDates, getRequestedDateChange } from './selectors'

test('the window reaches twelve weeks either way, newest first', () => {
  const days = windowAround('2024-03-10')
  expect([days[0], days[84], days.at(-1)]).toEqual(['2024-06-02', '2024-03-10', '2023-12-17'])
})

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)

  test.each([shortDay, longDay])('the days around %s have no gap and no repeat', (day) => {
    const times = windowAround(day).map(Date.parse)
    const steps = times.slice(1).map((time, index) => times[index] - time)
    expect(new Set(steps)).toEqual(new Set([86_400_000]))
  })
})

test.each([
  ['2020-07-19', 84, '2020-04-26'],
  ['2020-02-10', 40, '2020-01-01'],
  ['2020-01-01', 0, undefined],
] as const)('behind %s come %i older days', (oldest, count, last) => {
  const older = daysOlderThan(oldest)
  expect([older.length, older.at(-1)]).toEqual([count, last])
})

test.each([
  ['2030-01-01', 0],
  ['2024-03-09', 85],
  ['2021-01-01', 168],
] as const)('the strip goes for %s to place %i', (day, index) => {
  expect(nearestIndex(windowAround('2024-03-10'), day)).toBe(index)
})

test('only the first return to the app on a new day leads to today', () => {
  jest.useFakeTimers({ now: new Date('2026-06-17T23:50') })
  fakeHttp(() => new Promise(() => {}))
  const { dispatch, getState } = createSignedInStore()
  dispatch(setSelectedScheduleDate({ selectedDate: '2026-06-10' }))
  dispatch(updatePreviousCalendarDates())

  dispatch(appBecameActive())
  expect(getSelectedScheduleDate(getState())).toBe('2026-06-10')
  expect(getCalendarDates(getState())).toHaveLength(169 + 84)

  jest.setSystemTime(new Date('2026-06-18T00:05'))
  dispatch(appBecameActive())
  expect(getSelectedScheduleDate(getState())).toBe('2026-06-18')
  expect(getRequestedDateChange(getState())).toEqual({ date: '2026-06-18' })
  expect(getCalendarDates(getState())).toEqual(windowAround('2026-06-18'))
})

test.each([
  ['a short look at another app', 15, [], false, '2026-06-10'],
  ['a longer absence', 16, [], false, '2026-06-17'],
  [
    'a longer absence from an open modal',
    16,
    [setModal('LOG_MEDICATION_MODAL')],
    false,
    '2026-06-10',
  ],
  ['a start of the app', 0, [], true, '2026-06-17'],
])('after %s of %i minutes', (_, minutes, opened, isOpening, day) => {
  jest.useFakeTimers({ now: new Date('2026-06-17T09:00') })
  fakeHttp(() => new Promise(() => {}))
  const { dispatch, getState } = createSignedInStore()
  dispatch(setSelectedScheduleDate({ selectedDate: '2026-06-10' }))
  dispatch(setSelectedLogDate({ selectedDate: '2026-06-10' }))
  opened.forEach(dispatch)
  dispatch(appWentToBackground())
  jest.setSystemTime(Date.now() + minutes * MINUTE)
  dispatch(appBecameActive({ isOpening }))
  expect([getSelectedScheduleDate(getState()), getSelectedLogDate(getState())]).toEqual([day, day])
})

test.each([
  ['leads elsewhere', [['2026-06-10'], ['2026-06-12', true]], '2026-06-17'],
  ['leads to it', [['2026-06-10'], ['2026-06-10', true]], '2026-06-10'],
  ['had led to it before', [['2026-06-12', true], ['2026-06-12']], '2026-06-12'],
] as const)('where the app %s, the chosen day %j is %s', (_, days, chosen) => {
  jest.useFakeTimers({ now: new Date('2026-06-17T09:00') })
  const { dispatch, getState } = createSignedInStore()
  for (const [selectedDate, isOnlyShown] of days)
    dispatch(setSelectedScheduleDate({ selectedDate, isOnlyShown }))
  expect(getChosenScheduleDate(getState())).toBe(chosen)
})

test('whoever signs in days after the app was started finds the schedule on today', () => {
  jest.useFakeTimers({ now: new Date('2026-06-17T09:00') })
  fakeHttp(() => new Promise(() => {}))
  const { dispatch, getState } = createSignedInStore()

  jest.setSystemTime(new Date('2026-06-19T09:00'))
  dispatch(appBecameActive())
  dispatch(logUserOut())
  dispatch(appBecameActive())
  expect(getSelectedScheduleDate(getState())).toBe('2026-06-19')
})
