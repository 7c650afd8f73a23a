import { getIsAuthenticated } from '@/accounts/user/selectors'
import { getSingleArticleRequest } from '@/content/articles/requests'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { conditionallyLeaveConfigureMedicationFlow } from '@/schedule/medicationSetup/leaveGuard/actions'
import { allowBranchNavigation, clearBranchRoutes, navigateToBranchLink } from './actions'
import {
  getFallbackRouteToNavigateTo,
  getIsBranchAllowedToNavigate,
  getLinkParameter,
  getRouteToNavigateTo,
} from './selectors'
import type { LinkRoute, LinkTarget } from './types'

/** Handles each link to a route at once, before its screen may open; none while signed out. */
export const onLinkTo = (route: LinkRoute, handler: (target: LinkTarget) => Steps) =>
  onEvery(navigateToBranchLink, function* ({ payload }) {
    if (payload.route === route && (yield* select(getIsAuthenticated))) yield* handler(payload)
  })

/** An article opens by its arrival: until then its screen would show the one read before. */
function* openArticle(): Steps {
  const articleId = yield* select(getLinkParameter)
  if (articleId) yield* put(getSingleArticleRequest({ articleId }))
}

function* open(target: Exclude<LinkRoute, ''>): Steps {
  if (target === Route.SingleArticle) yield* openArticle()
  // A medication that is being added is part of the schedule's screens, and stays there.
  else if (target === StackNavigatorRoute.Schedule) globalNavigate(target)
  else if (target !== 'kelbrin')
    yield* put(conditionallyLeaveConfigureMedicationFlow(() => globalNavigate(target)))
}

function* openPendingTarget(): Steps {
  if (!(yield* select(getIsBranchAllowedToNavigate))) return
  const target =
    (yield* select(getRouteToNavigateTo)) || (yield* select(getFallbackRouteToNavigateTo))
  if (!target) return
  if (yield* select(getIsAuthenticated)) yield* open(target)
  yield* put(clearBranchRoutes())
}

export function* linkTargetSaga(): Steps {
  yield* onEvery([navigateToBranchLink, allowBranchNavigation], openPendingTarget)
}
