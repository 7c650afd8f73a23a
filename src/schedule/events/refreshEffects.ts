import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setModal } from '@/core/modals/actions'
import { endOfLatestRun } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'
import { getPushNotificationsSchedule } from '@/notifications/reminders/actions'
import { patchUpdateScheduleRequest } from '../timezone/requests'
import { getScheduleEvents } from './actions'
import { getScheduleEventsRequest } from './requests'
import { getSelectedScheduleDate, getTzChangeMissedMedications } from './selectors'
import { weekAheadOf } from './windows'

/** After a change, fetches the reminders anew, and the selected day with the week after it. */
export function* getScheduledEvents(): Steps {
  yield* put(getPushNotificationsSchedule())
  yield* put(getScheduleEventsRequest(weekAheadOf(yield* select(getSelectedScheduleDate))))
}

/**
 * Fetches a schedule and waits for it, or for one that was asked for since and takes its place.
 * False when the user has signed out meanwhile.
 */
export function* awaitSchedule(request: ActionOf<typeof getScheduleEventsRequest>): Steps<boolean> {
  yield* put(request)
  const end = yield* takeFirst(endOfLatestRun(getScheduleEventsRequest), logUserOut)
  return !logUserOut.match(end)
}

function* onPatchAdjustScheduleSuccess(): Steps {
  const missed = yield* select(getTzChangeMissedMedications)
  if (missed.length > 0) yield* put(setModal('MISSED_MEDICATIONS_MODAL'))
  yield* getScheduledEvents()
}

export function* scheduleRefreshSaga(): Steps {
  yield* onEvery(getScheduleEvents, getScheduledEvents)
  yield* onEvery(patchUpdateScheduleRequest.succeeded, onPatchAdjustScheduleSuccess)
}
