import { setAuthenticated } from '@/accounts/user/actions'
import { getIsAuthenticated } from '@/accounts/user/selectors'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import { getHasFailed } from '@/core/requests/failedRequests'
import { isOutdated } from '@/core/requests/runs'
import { anotherUserSignedIn, userAskedToSignOut } from '@/core/signIn/actions'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { posthog } from '@/platform/productAnalytics'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import * as selectors from '../selectors'
import { getPushNotificationsSchedule } from './actions'
import { cancelAllReminders, planReminders } from './planningEffects'
import { getPushNotificationsScheduleRequest } from './requests'

type ScheduleArrived = ActionOf<typeof getPushNotificationsScheduleRequest.succeeded>

function* onGetPushNotificationsSchedule(): Steps {
  const isGranted = yield* select(getPushNotificationsPermissionBoolean)
  // The permission is asked for at the first start, before anybody has signed in.
  if (isGranted && (yield* select(getIsAuthenticated))) {
    yield* put(getPushNotificationsScheduleRequest())
  }
}

function* onNotificationsPermissionUpdate(): Steps {
  const isGranted = yield* select(getPushNotificationsPermissionBoolean)
  if (isGranted) {
    yield* trackEvent('pulledPushNotificationsSchedule')
    yield* onGetPushNotificationsSchedule()
  }
  const userProperties = { 'Push Notifications Enabled': isGranted }
  MixpanelTracker.set(userProperties)
  posthog.capture('set_notification_status', { $set: userProperties })
}

function* onLocalPushNotificationsScheduleSuccess(answer: ScheduleArrived): Steps {
  if (isOutdated(answer)) return
  if (!(yield* select(getPushNotificationsPermissionBoolean))) return
  yield* planReminders(yield* select(selectors.getPushNotificationsSchedule))
}

/** A connection that brings the schedule can also bring the reminders that it has failed to. */
function* onScheduleArrived(): Steps {
  if (yield* select(getHasFailed(getPushNotificationsScheduleRequest))) {
    yield* onGetPushNotificationsSchedule()
  }
}

export function* remindersSaga(): Steps {
  yield* onEvery(setPushNotificationsPermission, onNotificationsPermissionUpdate)
  yield* onEvery([getPushNotificationsSchedule, setAuthenticated], onGetPushNotificationsSchedule)
  yield* onEvery(getScheduleEventsRequest.succeeded, onScheduleArrived)
  yield* onEvery(
    getPushNotificationsScheduleRequest.succeeded,
    onLocalPushNotificationsScheduleSuccess,
  )
  // Whoever is signed out by force must still take the medicines.
  yield* onEvery([userAskedToSignOut, anotherUserSignedIn], cancelAllReminders)
}
