import { combineReducers } from '@reduxjs/toolkit'
import type { Reducer } from 'redux'

import { loginReducer } from '@/accounts/authentication/reducer'
import { settingsReducer } from '@/accounts/biometrics/reducer'
import { onboardingReducer } from '@/accounts/onboarding/reducer'
import { cancerTypesReducer } from '@/accounts/profile/cancerTypes/reducer'
import { completeProfileReducer } from '@/accounts/profile/reducer'
import { userReducer } from '@/accounts/user/reducer'
import { chatBotReducer } from '@/chatbot/reducer'
import { savedReducer } from '@/chatbot/saved/reducer'
import { articlesReducer } from '@/content/articles/reducer'
import { coursesReducer } from '@/content/courses/reducer'
import { contentReducer } from '@/content/pages/reducer'
import { startedAfresh } from '@/core/activity/actions'
import { downTimeReducer } from '@/core/downtime/reducer'
import { errorReducer } from '@/core/errors/reducer'
import { loadingReducer } from '@/core/loading/reducer'
import { modalsReducer } from '@/core/modals/reducer'
import { permissionsReducer } from '@/core/permissions/reducer'
import { failedRequestsReducer } from '@/core/requests/failedRequests'
import { sessionReducer } from '@/core/session/reducer'
import { restorable } from '@/core/storedState/restorable'
import { posthogReducer } from '@/core/surveys/reducer'
import { versionReducer } from '@/core/version/reducer'
import { dashboardReducer } from '@/dashboard/reducer'
import { tutorialReducer } from '@/dashboard/tutorial/reducer'
import { localisationReducer } from '@/i18n/reducer'
import { branchReducer } from '@/notifications/links/reducer'
import { pushNotificationsReducer } from '@/notifications/reducer'
import { programmesReducer } from '@/programmes/reducer'
import { questionnaireReducer } from '@/questionnaires/reducer'
import { modalPromptReducer } from '@/questionnaires/reminderPrompt/reducer'
import { reportsReducer } from '@/reports/reducer'
import { reviewPromptReducer } from '@/reviewPrompt/reducer'
import { calendarReducer } from '@/schedule/calendar/reducer'
import { leaveGuardReducer } from '@/schedule/medicationSetup/leaveGuard/reducer'
import { myCareReducer } from '@/schedule/reducer'
import { timezoneReducer } from '@/schedule/timezone/reducer'
import { contactUsReducer } from '@/settings/contactUs/reducer'
import { feedbackReducer } from '@/settings/feedback/reducer'
import { securityReducer } from '@/settings/security/reducer'
import { logReducer } from '@/tracking/log/reducer'
import { withoutAnswers } from './withoutAnswers'

const slices = combineReducers({
  login: restorable('login', loginReducer),
  user: restorable('user', userReducer),
  loading: loadingReducer,
  onboarding: restorable('onboarding', onboardingReducer),
  cancerTypes: restorable('cancerTypes', cancerTypesReducer),
  completeProfile: restorable('completeProfile', completeProfileReducer),
  programmes: restorable('programmes', programmesReducer),
  dashboard: restorable('dashboard', dashboardReducer),
  tutorial: restorable('tutorial', tutorialReducer),
  calendar: restorable('calendar', calendarReducer),
  log: restorable('log', logReducer),
  myCare: restorable('myCare', myCareReducer),
  leaveGuard: leaveGuardReducer,
  articles: restorable('articles', articlesReducer),
  courses: restorable('courses', coursesReducer),
  content: restorable('content', contentReducer),
  reports: restorable('reports', reportsReducer),
  settings: restorable('settings', settingsReducer),
  permissions: restorable('permissions', permissionsReducer),
  pushNotifications: restorable('pushNotifications', pushNotificationsReducer),
  branch: restorable('branch', branchReducer),
  questionnaire: restorable('questionnaire', questionnaireReducer),
  modalPrompt: restorable('modalPrompt', modalPromptReducer),
  chatBot: restorable('chatBot', chatBotReducer),
  saved: restorable('saved', savedReducer),
  error: errorReducer,
  failedRequests: failedRequestsReducer,
  modals: restorable('modals', modalsReducer),
  localisation: restorable('localisation', localisationReducer),
  reviewPrompt: restorable('reviewPrompt', reviewPromptReducer),
  session: restorable('session', sessionReducer),
  timezone: restorable('timezone', timezoneReducer),
  feedback: restorable('feedback', feedbackReducer),
  contactUs: restorable('contactUs', contactUsReducer),
  security: restorable('security', securityReducer),
  downTime: restorable('downTime', downTimeReducer),
  version: restorable('version', versionReducer),
  posthog: restorable('posthog', posthogReducer),
})

export type RootState = ReturnType<typeof slices>

export const rootReducer: Reducer<RootState> = (state, action) =>
  state && startedAfresh.match(action)
    ? withoutAnswers(state, slices(undefined, action))
    : slices(state, action)
