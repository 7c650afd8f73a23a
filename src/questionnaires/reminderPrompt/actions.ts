import { createAction } from '@reduxjs/toolkit'

import type { Instant } from '@/core/time/instants'

export const setQuestionnairePushNotificationModalStartDay = createAction<number>(
  'SET_QUESTIONNAIRE_PUSH_NOTIFICATION_MODAL_START_DAY',
)
export const setQuestionnairePushNotificationModalLastShownDate = createAction<Instant>(
  'SET_QUESTIONNAIRE_PUSH_NOTIFICATION_MODAL_LAST_SHOWN_DATE',
)
export const declineQuestionnaireReminders = createAction('DECLINE_QUESTIONNAIRE_REMINDERS')
