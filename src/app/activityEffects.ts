import { getUserDetailsRequest, getUserProjectsRequest } from '@/accounts/user/requests'
import { getIsAuthenticated, getUserId } from '@/accounts/user/selectors'
import { setIsArticleOpenedExternally } from '@/content/articles/actions'
import { getIsArticleOpenedExternally } from '@/content/articles/selectors'
import { appBecameActive, appWentToBackground } from '@/core/activity/actions'
import { trackEvent } from '@/core/analytics/trackEvent'
import { checkHealthRequest } from '@/core/downtime/requests'
import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { getCurrentModal } from '@/core/modals/selectors'
import { globalIsAt } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { endOfRun } from '@/core/requests/runs'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { setLeftAt, setSessionStart } from '@/core/session/actions'
import { getLeftAt, getSessionStart } from '@/core/session/selectors'
import { logUserOut } from '@/core/signIn/actions'
import { getPosthogSurveysRequest } from '@/core/surveys/requests'
import type { DateLike } from '@/core/time/dates'
import { elapsed } from '@/core/time/elapsed'
import { toInstant } from '@/core/time/instants'
import type { Instant } from '@/core/time/instants'
import { getLatestVersionRequest } from '@/core/version/requests'
import { buildSettings } from '@/platform/buildSettings'
import { crashReporting } from '@/platform/crashReporting'
import { getPendingProgramRequest } from '@/programmes/requests'
import { checkReportsSummaryNotification } from '@/reports/actions'
import { trackAppLaunch } from '@/reviewPrompt/actions'
import { beginAtToday, rollOverToNewDay } from '@/schedule/calendar/effects'
import { reloadTodaySchedule } from '@/schedule/events/actions'

const SHORT_ABSENCE_SECONDS = 900

function* closeSession(end: DateLike): Steps {
  const sessionDuration = elapsed('second', (yield* select(getSessionStart)) ?? end, end)
  yield* trackEvent('appClosed', { sessionDuration })
}

/** Reading what an article links to belongs to the session, unless the user stays away for long. */
function* returnFromArticleLink(longAgo?: Instant): Steps {
  yield* put(setIsArticleOpenedExternally(false))
  if (!longAgo) return
  yield* closeSession(longAgo)
  yield* put(setSessionStart())
}

function* startSession(longAgo?: Instant): Steps {
  if (yield* select(getIsArticleOpenedExternally)) return yield* returnFromArticleLink(longAgo)
  yield* put(setSessionStart())
  yield* trackEvent('appLaunched')
}

function* leaveBreadcrumb(): Steps {
  const userId = yield* select(getUserId)
  crashReporting.addBreadcrumb({
    category: 'appOpened',
    level: 'info',
    message: userId ? `User ${userId} opened the app` : 'App was opened',
    data: { userId },
  })
}

/** As the app opens, its navigator fetches the account. */
function* hasAccountArrived(): Steps<boolean> {
  const end = yield* takeFirst(endOfRun(getUserDetailsRequest), logUserOut)
  return getUserDetailsRequest.succeeded.match(end)
}

/**
 * Another phone may have logged the dose of a reminder that is still on show. Home and the daily list
 * ask for it themselves.
 */
function* refreshSchedule(): Steps {
  if (!globalIsAt(StackNavigatorRoute.Dashboard, Route.DailySchedule))
    yield* put(reloadTodaySchedule())
}

/** The rest waits until the backend answers: a failure would be on show wherever the user goes next. */
function* refreshAccount(isOpening: boolean): Steps {
  const isAccountFresh = isOpening
    ? yield* hasAccountArrived()
    : yield* sendAndWait(getUserProjectsRequest(IN_BACKGROUND))
  if (!isAccountFresh) return
  yield* put(getPendingProgramRequest(IN_BACKGROUND))
  if (!isOpening) yield* refreshSchedule()
}

/** When the user left, if that was more than a short look at another app. */
function* endAbsence(): Steps<Instant | undefined> {
  const leftAt = yield* select(getLeftAt)
  yield* put(setLeftAt(null))
  const isLongAgo = !!leftAt && elapsed('second', leftAt, Date.now()) > SHORT_ABSENCE_SECONDS
  return isLongAgo ? leftAt : undefined
}

/** All that is checked, counted and fetched each time the app comes to the front. */
function* onAppBecameActive({ payload }: ActionOf<typeof appBecameActive>): Steps {
  const isOpening = !!payload?.isOpening
  const longAgo = yield* endAbsence()
  // Behind an open modal stays the day that it was opened for, where the dose will show as logged.
  const isLaterVisit = isOpening || (!!longAgo && !(yield* select(getCurrentModal)))
  yield* isLaterVisit ? beginAtToday() : rollOverToNewDay()
  yield* put(getLatestVersionRequest(IN_BACKGROUND))
  yield* put(checkHealthRequest(IN_BACKGROUND))
  yield* put(trackAppLaunch())
  yield* startSession(longAgo)
  yield* leaveBreadcrumb()
  if (yield* select(getIsAuthenticated)) {
    yield* put(checkReportsSummaryNotification())
    if (buildSettings.POSTHOG_PROJECT_ID) yield* put(getPosthogSurveysRequest(IN_BACKGROUND))
    yield* refreshAccount(isOpening)
  }
}

function* onAppWentToBackground(): Steps {
  yield* put(setLeftAt(toInstant(Date.now())))
  if (!(yield* select(getIsArticleOpenedExternally))) yield* closeSession(Date.now())
}

export function* activitySaga(): Steps {
  yield* onEvery(appBecameActive, onAppBecameActive)
  yield* onEvery(appWentToBackground, onAppWentToBackground)
}
