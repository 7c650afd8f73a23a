import { getIsAuthenticated } from '@/accounts/user/selectors'
import { onEvery } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { crashReporting } from '@/platform/crashReporting'
import type { BranchOpenParams } from '@/platform/deepLinks/types'
import { device } from '@/platform/device'
import { openLink } from '@/platform/links'
import { setCurrentInviteCode } from '@/programmes/actions'
import { checkOnboardingCodeRequest } from '@/programmes/requests'
import { fitbitLinkOpened } from '@/tracking/healthApps/fitbit/actions'
import { navigateToBranchLink, noBranchNavigationRequired, receivedBranchLink } from './actions'
import { BRANCH_PREFIX, getInviteCode, substituteDeeplinkPrefix } from './linkForms'
import { targetOfPath } from './linkRoutes'
import { linkTargetSaga } from './targetEffects'

function* processInviteCode(inviteCode: string): Steps {
  if (yield* select(getIsAuthenticated)) {
    return yield* put(checkOnboardingCodeRequest({ inviteCode }))
  }
  yield* put(setCurrentInviteCode(inviteCode))
  globalNavigate(Route.ProgramInviteCode)
}

function* processDeepLink(deepLinkPath?: string): Steps {
  if (!deepLinkPath) return yield* put(noBranchNavigationRequired())
  yield* put(navigateToBranchLink(targetOfPath(deepLinkPath)))
}

function* processNonBranchLink(opened: string): Steps {
  const url = substituteDeeplinkPrefix(opened)
  if (url.includes(BRANCH_PREFIX)) return yield* processDeepLink(url.replace(BRANCH_PREFIX, ''))
  try {
    yield* call(openLink, url)
  } catch {
    const error = new Error("Branch couldn't open the link!")
    crashReporting.captureException(error, { level: 'warning', tags: { url } })
  }
}

/** The link that opened the app, unless it is one of Branch's own. */
function plainLinkOf(params: BranchOpenParams, uri: string | null) {
  if (device.os !== 'android') return params['+non_branch_link']
  const link = uri ?? params['+non_branch_link']
  return link?.startsWith('https') ? undefined : link
}

function* onBranchLinkOpen({ payload }: ActionOf<typeof receivedBranchLink>): Steps {
  const params = payload.params ?? {}
  const inviteCode = getInviteCode(params['~referring_link'] ?? payload.uri)
  if (inviteCode) return yield* processInviteCode(inviteCode)
  const plainLink = plainLinkOf(params, payload.uri)
  if (plainLink) return yield* processNonBranchLink(plainLink)
  if (!params['+clicked_branch_link']) return
  yield* processDeepLink(params.$deeplink_path)
  yield* put(fitbitLinkOpened({ link: params['~referring_link'] ?? '' }))
}

export function* deepLinkSaga(): Steps {
  yield* onEvery(receivedBranchLink, onBranchLinkOpen)
  yield* linkTargetSaga()
}
