import { spawn } from 'redux-saga/effects'

import { codeSaga } from '@/accounts/authentication/codeEffects'
import { lastUserSaga } from '@/accounts/authentication/lastUserEffects'
import { signInSaga } from '@/accounts/authentication/signInEffects'
import { signOutSaga } from '@/accounts/authentication/signOutEffects'
import { settingsSaga } from '@/accounts/biometrics/effects'
import { firstScreenSaga } from '@/accounts/firstScreen/effects'
import { passwordResetSaga } from '@/accounts/passwordReset/effects'
import { personalDetailsSecuritySaga } from '@/accounts/personalDetailsSecurity/effects'
import { completeProfileSaga } from '@/accounts/profile/effects'
import { localisationSaga } from '@/accounts/profile/localeEffects'
import { signUpSaga } from '@/accounts/signUp/effects'
import { renewalSaga } from '@/accounts/tokens/renewalEffects'
import { userSaga } from '@/accounts/user/effects'
import { chatBotSaga } from '@/chatbot/effects'
import { articlesSaga } from '@/content/articles/effects'
import { coursesSaga } from '@/content/courses/effects'
import { contentSaga } from '@/content/pages/effects'
import { downTimeSaga } from '@/core/downtime/effects'
import type { Steps } from '@/core/effects/steps'
import { permissionsSaga } from '@/core/permissions/effects'
import { recordChangeSaga } from '@/core/requests/recordChangeEffects'
import { versionInfoSaga } from '@/core/version/effects'
import { tutorialSaga } from '@/dashboard/tutorial/effects'
import { pushNotificationsSaga } from '@/notifications/effects'
import { deepLinkSaga } from '@/notifications/links/effects'
import { kelbrinConsentLinkSaga, programConsentSaga } from '@/programmes/consent/effects'
import { programsSaga } from '@/programmes/effects'
import { questionnaireSaga } from '@/questionnaires/effects'
import { reminderPromptSaga } from '@/questionnaires/reminderPrompt/effects'
import { reportsSaga } from '@/reports/effects'
import { reviewPromptSaga } from '@/reviewPrompt/effects'
import { calendarSaga } from '@/schedule/calendar/effects'
import { myCareSaga } from '@/schedule/effects'
import { loggingSaga } from '@/schedule/logging/effects'
import { leaveGuardSaga } from '@/schedule/medicationSetup/leaveGuard/effects'
import { timezoneSaga } from '@/schedule/timezone/effects'
import { contactUsSaga } from '@/settings/contactUs/effects'
import { feedbackSaga } from '@/settings/feedback/effects'
import { notificationSettingsSaga } from '@/settings/notifications/effects'
import { securitySaga } from '@/settings/security/effects'
import { stepSourcesSaga } from '@/tracking/healthApps/accountEffects'
import { fitbitSaga } from '@/tracking/healthApps/fitbit/effects'
import { healthStoreSaga } from '@/tracking/healthApps/phoneStore/effects'
import { logSaga } from '@/tracking/log/effects'
import { stepsSyncSaga } from '@/tracking/steps/sync/effects'
import { activitySaga } from './activityEffects'
import { mixpanelSaga } from './analyticsEffects'
import { freshStartSaga } from './freshStartEffects'
import { requestSaga } from './requestEffects'
import { storageSaga } from './storageEffects'

const routines = [
  requestSaga,
  recordChangeSaga,
  renewalSaga,
  lastUserSaga,
  signInSaga,
  signUpSaga,
  codeSaga,
  signOutSaga,
  myCareSaga,
  calendarSaga,
  storageSaga,
  passwordResetSaga,
  settingsSaga,
  firstScreenSaga,
  completeProfileSaga,
  loggingSaga,
  logSaga,
  stepSourcesSaga,
  healthStoreSaga,
  fitbitSaga,
  stepsSyncSaga,
  reportsSaga,
  mixpanelSaga,
  userSaga,
  permissionsSaga,
  reviewPromptSaga,
  localisationSaga,
  programsSaga,
  programConsentSaga,
  kelbrinConsentLinkSaga,
  questionnaireSaga,
  reminderPromptSaga,
  feedbackSaga,
  chatBotSaga,
  contactUsSaga,
  articlesSaga,
  coursesSaga,
  contentSaga,
  leaveGuardSaga,
  tutorialSaga,
  timezoneSaga,
  securitySaga,
  notificationSettingsSaga,
  pushNotificationsSaga,
  deepLinkSaga,
  personalDetailsSecuritySaga,
  downTimeSaga,
  versionInfoSaga,
  activitySaga,
  freshStartSaga,
]

/** Starts every long-lived routine on its own, so that none can end another. */
export function* rootSaga(): Steps {
  for (const routine of routines) yield spawn(routine)
}
