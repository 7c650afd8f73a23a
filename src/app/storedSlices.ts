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

/** The slices that outlive the app's process, each in a record of its own. */
export const storedSlices: StoredSlices = {
  login: { keep: ['OTPCode', 'lastUser'] },
  user: { steps: userStateMigration, leaveOut: ['news'] },
  onboarding: {},
  log: { steps: logStateMigration, leaveOut: ['datesToLogSteps'] },
  cancerTypes: {},
  completeProfile: {},
  programmes: { steps: programmesStateMigration, leaveOut: ['newCode'] },
  calendar: { leaveOut: ['requestCaledarDateChange'] },
  dashboard: { leaveOut: ['areLogsFetched'] },
  tutorial: {},
  settings: {},
  permissions: {
    steps: permissionsStateMigration,
    leaveOut: [
      'shouldAskForPermissions',
      'permissionsToAskFor',
      'afterSignUpFlow',
      'isAuthenticatingFitBit',
    ],
  },
  myCare: {
    steps: myCareStateMigration,
    leaveOut: ['scheduleRuns', 'eventsBeingLogged', 'unansweredLogs'],
    shorten: withoutFarEvents,
  },
  reports: { steps: reportsStateMigration, leaveOut: ['requestedDay'], shorten: withoutLongReport },
  pushNotifications: {},
  branch: { leaveOut: ['allowedToNavigate'] },
  localisation: {},
  reviewPrompt: { steps: reviewPromptStateMigration },
  questionnaire: { steps: questionnaireStateMigration, leaveOut: ['isRequestActive'] },
  modalPrompt: {},
  modals: { shorten: withWarningsAlone },
  session: {},
  timezone: { steps: timezoneStateMigration, leaveOut: ['isAdjusting'] },
  feedback: {},
  chatBot: { leaveOut: ['isChatScreenOpen'] },
  saved: {},
  contactUs: { keep: ['text'] },
  articles: {
    steps: articlesStateMigration,
    leaveOut: ['isConfirmationDisplayed', 'isSearchViewVisible', 'listQuery', 'wantedQuery'],
  },
  courses: { leaveOut: ['courseToDismiss'] },
  content: { keep: ['videoKQVT', 'dateSeenKQVTVideoComponent'] },
  security: {},
  downTime: {},
  version: {},
  posthog: {},
}
