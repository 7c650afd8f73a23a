import { getCancerTypes } from '@/accounts/profile/selectors'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery, onLeading } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { closeModal, setCurrentModal } from '@/core/modals/actions'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import { isDateCurrent } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { toInstant } from '@/core/time/instants'
import { localNotifications } from '@/platform/localNotifications'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import { getUpcomingQuestionnairesInOrder } from '@/schedule/events/selectors'
import {
  declineQuestionnaireReminders,
  setQuestionnairePushNotificationModalLastShownDate,
  setQuestionnairePushNotificationModalStartDay,
} from './actions'
import { getQuestionnairePushNotificationModalLastShownDate } from './selectors'

function* mayAsk(now: Date): Steps<boolean> {
  const hasDiagnosis = (yield* select(getCancerTypes)).length > 0
  const isGranted = yield* select(getPushNotificationsPermissionBoolean)
  const lastShown = yield* select(getQuestionnairePushNotificationModalLastShownDate)
  return hasDiagnosis && !isGranted && !(lastShown && isDateCurrent(lastShown, now))
}

function* openQuestionnairePushNotificationModal(): Steps {
  const now = new Date()
  const [first] = yield* select(getUpcomingQuestionnairesInOrder)
  if (!first || !(yield* mayAsk(now))) return
  yield* put(setQuestionnairePushNotificationModalStartDay(daysBetween(now, first.startDate)))
  yield* put(setQuestionnairePushNotificationModalLastShownDate(toInstant(now)))
  yield* put(setCurrentModal('QUESTIONNAIRE_NOTIFICATION_MODAL'))
}

function* onDeclined(): Steps {
  try {
    yield* call(localNotifications.cancelAll)
  } finally {
    yield* put(setPushNotificationsPermission({ permissionState: 'DECLINED' }))
    yield* trackEvent('questionnairesReminderDeclined')
    yield* put(closeModal('QUESTIONNAIRE_NOTIFICATION_MODAL'))
  }
}

export function* reminderPromptSaga(): Steps {
  yield* onEvery(getScheduleEventsRequest.succeeded, openQuestionnairePushNotificationModal)
  yield* onLeading(declineQuestionnaireReminders, onDeclined)
}
