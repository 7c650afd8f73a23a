import { getCancerTypes } from '@/accounts/profile/selectors'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery, onLeading } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { closeModal, setCurrentModal } from '@/core/modals/actions'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import { isDateCurrent } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { cancelAllReminders } from '@/notifications/reminders/planningEffects'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import {
  declineQuestionnaireReminders,
  setQuestionnairePushNotificationModalLastShownDate,
  setQuestionnairePushNotificationModalStartDay,
} from './actions'
import { getQuestionnairePushNotificationModalLastShownDate } from './selectors'
import { daysToFirstQuestionnaire } from './upcoming'

function* mayAsk(now: Date): Steps<boolean> {
  const hasDiagnosis = (yield* select(getCancerTypes)).length > 0
  const isGranted = yield* select(getPushNotificationsPermissionBoolean)
  const lastShown = yield* select(getQuestionnairePushNotificationModalLastShownDate)
  return hasDiagnosis && !isGranted && !(lastShown && isDateCurrent(lastShown, now))
}

/** Reads the answer itself: the store drops a week's if Home has meanwhile asked for today's. */
function* openQuestionnairePushNotificationModal({
  response,
}: ActionOf<typeof getScheduleEventsRequest.succeeded>): Steps {
  const now = new Date()
  const startDay = daysToFirstQuestionnaire(response.data, now)
  if (startDay === undefined || !(yield* mayAsk(now))) return
  yield* put(setQuestionnairePushNotificationModalStartDay(startDay))
  yield* put(setQuestionnairePushNotificationModalLastShownDate(toInstant(now)))
  yield* put(setCurrentModal('QUESTIONNAIRE_NOTIFICATION_MODAL'))
}

function* onDeclined(): Steps {
  try {
    yield* cancelAllReminders()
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
