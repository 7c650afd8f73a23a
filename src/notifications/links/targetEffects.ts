import { getIsAuthenticated } from '@/accounts/user/selectors'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { allowBranchNavigation, clearBranchRoutes, navigateToBranchLink } from './actions'
import {
  getFallbackRouteToNavigateTo,
  getIsBranchAllowedToNavigate,
  getRouteToNavigateTo,
} from './selectors'
import type { LinkRoute, LinkTarget } from './types'

/** Handles each link to a route at once, before its screen may open; none while signed out. */
export const onLinkTo = (route: LinkRoute, handler: (target: LinkTarget) => Steps) =>
  onEvery(navigateToBranchLink, function* ({ payload }) {
    if (payload.route === route && (yield* select(getIsAuthenticated))) yield* handler(payload)
  })

function* openPendingTarget(): Steps {
  if (!(yield* select(getIsBranchAllowedToNavigate))) return
  const target =
    (yield* select(getRouteToNavigateTo)) || (yield* select(getFallbackRouteToNavigateTo))
  if (!target) return
  if (target !== 'kelbrin' && (yield* select(getIsAuthenticated))) globalNavigate(target)
  yield* put(clearBranchRoutes())
}

export function* linkTargetSaga(): Steps {
  yield* onEvery([navigateToBranchLink, allowBranchNavigation], openPendingTarget)
}
