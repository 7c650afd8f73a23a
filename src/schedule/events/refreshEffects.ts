import { delay, race } from 'redux-saga/effects'

import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { endOfLatestRun, endOfRun } from '@/core/requests/runs'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { logUserOut } from '@/core/signIn/actions'
import { formatCalendarDate } from '@/core/time/dates'
import { getPushNotificationsSchedule } from '@/notifications/reminders/actions'
import { getAccountTimezone } from '../timezone/selectors'
import { fetchSchedule, reloadTodaySchedule, scheduleFetchIsSlow } from './actions'
import { getScheduleEventsRequest } from './requests'
import { getLatestScheduleRun, getSelectedScheduleDate } from './selectors'
import { daysAround, isAmong } from './windows'

// Most answers come sooner, and a sign that flashes would only disturb.
const PATIENCE = 500

function* onFetchSchedule({ payload }: ActionOf<typeof fetchSchedule>): Steps {
  const run = (yield* select(getLatestScheduleRun)) + 1
  const accountZone = yield* select(getAccountTimezone)
  yield* put(getScheduleEventsRequest({ ...payload, run, accountZone }))
  const { isSlow } = yield race({
    end: takeFirst(endOfRun(getScheduleEventsRequest, { run })),
    isSlow: delay(PATIENCE),
  })
  if (isSlow) yield* put(scheduleFetchIsSlow({ run, first: payload.first, last: payload.last }))
}

/**
 * After a change, fetches anew today, the days around the selected one, and the reminders. If that
 * fails the change is saved nevertheless: only the lists say that they could not be loaded.
 */
function* fetchAfterChange({ isWaitedFor }: { isWaitedFor: boolean }): Steps {
  const days = daysAround(yield* select(getSelectedScheduleDate))
  if (!isAmong(days, formatCalendarDate(Date.now()))) yield* put(reloadTodaySchedule())
  yield* put(fetchSchedule({ ...days, ...IN_BACKGROUND, isWaitedFor }))
  // They don't wait for a schedule that may be slow: the app may be closed at any moment.
  yield* put(getPushNotificationsSchedule())
}

export const getScheduledEvents = () => fetchAfterChange({ isWaitedFor: false })

/** The list would lack what the user has just added to the plan, or show what is gone from it. */
export const getChangedPlan = () => fetchAfterChange({ isWaitedFor: true })

/**
 * Fetches a schedule and waits for it, or for one that was asked for since and takes its place.
 * False when the user has signed out meanwhile.
 */
export function* awaitSchedule(fetch: ReturnType<typeof fetchSchedule>): Steps<boolean> {
  yield* put(fetch)
  const end = yield* takeFirst(endOfLatestRun(getScheduleEventsRequest), logUserOut)
  return !logUserOut.match(end)
}

export function* scheduleRefreshSaga(): Steps {
  yield* onEvery(fetchSchedule, onFetchSchedule)
}
