import { userStateMigration } from '@/accounts/user/migration'
import { articlesStateMigration } from '@/content/articles/migration'
import { withWarningsAlone } from '@/core/modals/reducer'
import { permissionsStateMigration } from '@/core/permissions/migration'
import type { StoredSlices } from '@/core/storedState/types'
import { programmesStateMigration } from '@/programmes/migration'
import { questionnaireStateMigration } from '@/questionnaires/migration'
import { reportsStateMigration } from '@/reports/migration'
import { withoutLongReport } from '@/reports/period/longReport'
import { reviewPromptStateMigration } from '@/reviewPrompt/migration'
import { withoutFarEvents } from '@/schedule/events/storedEvents'
import { myCareStateMigration } from '@/schedule/migration'
import { timezoneStateMigration } from '@/schedule/timezone/migration'
import { logStateMigration } from '@/tracking/log/migration'
import { storedAnswers } from './storedAnswers'

/** The slices that outlive the app's process, each in a record of its own. */
export const storedSlices: StoredSlices = {
  login: { reads: storedAnswers.login, keep: ['OTPCode', 'lastUser'] },
  user: { reads: storedAnswers.user, steps: userStateMigration, leaveOut: ['news'] },
  onboarding: {},
  log: { reads: storedAnswers.log, steps: logStateMigration, leaveOut: ['datesToLogSteps'] },
  cancerTypes: { reads: storedAnswers.cancerTypes },
  completeProfile: { reads: storedAnswers.completeProfile },
  programmes: {
    reads: storedAnswers.programmes,
    steps: programmesStateMigration,
    leaveOut: ['newCode'],
  },
  calendar: { reads: storedAnswers.calendar, leaveOut: ['requestCaledarDateChange'] },
  dashboard: { reads: storedAnswers.dashboard, leaveOut: ['areLogsFetched'] },
  tutorial: { reads: storedAnswers.tutorial },
  settings: { reads: storedAnswers.settings },
  permissions: {
    reads: storedAnswers.permissions,
    steps: permissionsStateMigration,
    leaveOut: [
      'shouldAskForPermissions',
      'permissionsToAskFor',
      'afterSignUpFlow',
      'isAuthenticatingFitBit',
    ],
  },
  myCare: {
    reads: storedAnswers.myCare,
    steps: myCareStateMigration,
    leaveOut: ['scheduleRuns', 'eventsBeingLogged'],
    shorten: withoutFarEvents,
  },
  reports: {
    reads: storedAnswers.reports,
    steps: reportsStateMigration,
    leaveOut: ['requestedDay'],
    shorten: withoutLongReport,
  },
  pushNotifications: {
    reads: storedAnswers.pushNotifications,
    leaveOut: ['areAwaited', 'areOlderThanSchedule'],
  },
  branch: { reads: storedAnswers.branch, leaveOut: ['allowedToNavigate'] },
  localisation: { reads: storedAnswers.localisation },
  reviewPrompt: { reads: storedAnswers.reviewPrompt, steps: reviewPromptStateMigration },
  questionnaire: {
    reads: storedAnswers.questionnaire,
    steps: questionnaireStateMigration,
    leaveOut: ['isRequestActive'],
  },
  modalPrompt: { reads: storedAnswers.modalPrompt },
  modals: { reads: storedAnswers.modals, shorten: withWarningsAlone },
  session: { reads: storedAnswers.session },
  timezone: {
    reads: storedAnswers.timezone,
    steps: timezoneStateMigration,
    leaveOut: ['isAdjusting'],
  },
  feedback: { reads: storedAnswers.feedback },
  chatBot: { reads: storedAnswers.chatBot, leaveOut: ['isChatScreenOpen'] },
  saved: { reads: storedAnswers.saved },
  contactUs: { keep: ['text'] },
  articles: {
    reads: storedAnswers.articles,
    steps: articlesStateMigration,
    leaveOut: [
      'isConfirmationDisplayed',
      'isSearchViewVisible',
      'listQuery',
      'searchQuery',
      'wantedQuery',
    ],
  },
  courses: { reads: storedAnswers.courses, leaveOut: ['courseToDismiss'] },
  content: { keep: ['videoKQVT', 'dateSeenKQVTVideoComponent'] },
  security: {},
  downTime: { reads: storedAnswers.downTime },
  version: { reads: storedAnswers.version },
  posthog: { reads: storedAnswers.posthog },
}
