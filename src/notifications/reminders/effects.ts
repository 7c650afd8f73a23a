import { delay, race } from 'redux-saga/effects'

import { setAuthenticated } from '@/accounts/user/actions'
import { getIsAuthenticated } from '@/accounts/user/selectors'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery, onLeading } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import { endOfLatestRun, isOvertaken } from '@/core/requests/runs'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { anotherUserSignedIn, userAskedToSignOut } from '@/core/signIn/actions'
import { SECOND } from '@/core/time/durations'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { posthog } from '@/platform/productAnalytics'
import {
  getScheduleEventsRequest,
  logMedicationBulkRequest,
  logMedicationRequest,
  logRequests,
} from '@/schedule/events/requests'
import * as selectors from '../selectors'
import { getPushNotificationsSchedule, remindersLeft } from './actions'
import { itemOf } from './nextReminders'
import { cancelAllReminders, clearShownReminders, planReminders } from './planningEffects'
import { getPushNotificationsScheduleRequest } from './requests'
import { retryUntilFetched } from './retryEffects'

function* onGetPushNotificationsSchedule(): Steps {
  const isGranted = yield* select(getPushNotificationsPermissionBoolean)
  // The permission is asked for at the first start, before anybody has signed in.
  if (isGranted && (yield* select(getIsAuthenticated))) {
    yield* put(getPushNotificationsScheduleRequest(IN_BACKGROUND))
  }
}

/** Another phone may have changed the plan, or logged a dose. A failure tells nothing of that. */
function* followSchedule(): Steps {
  if (yield* select(selectors.getShallFollowSchedule)) yield* onGetPushNotificationsSchedule()
}

/** At a start, and at most returns, a schedule comes soon, and the reminders with it. */
function* fetchUnlessTheyCome(): Steps {
  const { isLeftOut } = yield race({
    isAskedFor: takeFirst(getPushNotificationsScheduleRequest),
    isLeftOut: delay(2 * SECOND),
  })
  if (isLeftOut) yield* onGetPushNotificationsSchedule()
}

function* onNotificationsPermissionUpdate(): Steps {
  const isGranted = yield* select(getPushNotificationsPermissionBoolean)
  const userProperties = { 'Push Notifications Enabled': isGranted }
  MixpanelTracker.set(userProperties)
  posthog.capture('set_notification_status', { $set: userProperties })
  if (!isGranted) return
  yield* trackEvent('pulledPushNotificationsSchedule')
  yield* fetchUnlessTheyCome()
}

function* planKnownReminders(): Steps {
  if (!(yield* select(getPushNotificationsPermissionBoolean))) return
  yield* planReminders(yield* select(selectors.getPushNotificationsSchedule))
}

function* onRemindersArrived(
  answer: ActionOf<typeof getPushNotificationsScheduleRequest.succeeded>,
): Steps {
  if (!isOvertaken(answer)) yield* planKnownReminders()
}

/** Nobody shall be reminded of a dose that is taken, however long the next schedule is in coming. */
function* dropRemindersOf(doses: { medicationEventId: string }[]): Steps {
  const ids = doses.map(({ medicationEventId }) => String(medicationEventId))
  const known = yield* select(selectors.getPushNotificationsSchedule)
  const left = known.filter((reminder) => {
    const { type, id } = itemOf(reminder)
    return type !== 'medication' || !ids.includes(id)
  })
  // The phone may hold reminders that the app no longer knows.
  if (left.length === known.length) return
  yield* put(remindersLeft(left))
  yield* planKnownReminders()
}

export function* remindersSaga(): Steps {
  yield* onEvery(setPushNotificationsPermission, onNotificationsPermissionUpdate)
  yield* onEvery([getPushNotificationsSchedule, setAuthenticated], onGetPushNotificationsSchedule)
  yield* onEvery(
    [endOfLatestRun(getScheduleEventsRequest), endOfLatestRun(getPushNotificationsScheduleRequest)],
    followSchedule,
  )
  yield* onEvery(getScheduleEventsRequest.succeeded, ({ payload }) =>
    clearShownReminders(payload.run),
  )
  yield* onEvery(
    logRequests.map(({ succeeded }) => succeeded),
    () => clearShownReminders(),
  )
  yield* onEvery(getPushNotificationsScheduleRequest.succeeded, onRemindersArrived)
  yield* onLeading(getPushNotificationsScheduleRequest.failed, retryUntilFetched)
  yield* onEvery(logMedicationRequest.succeeded, ({ payload }) => dropRemindersOf([payload]))
  yield* onEvery(logMedicationBulkRequest.succeeded, ({ payload }) =>
    dropRemindersOf(payload.medicationEvents),
  )
  // After a forced sign-out they stay: the medicines must still be taken.
  yield* onEvery([userAskedToSignOut, anotherUserSignedIn], cancelAllReminders)
}
