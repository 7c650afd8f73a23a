import { trackEvent } from '@/core/analytics/trackEvent'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { rulesOf } from '@/core/requests/defineRequest'
import type { Aftermath, FailedRun } from '@/core/requests/sender'
import { steeringOf } from '@/core/requests/steering'
import { NOT_ENOUGH_SEGMENTS } from '@/core/requests/types'
import type { FailedAction, RequestAction } from '@/core/requests/types'
import { logUserOut } from '@/core/signIn/actions'
import { oneTimeCodeRequests } from '../authentication/codeRequests'
import { getUserAccessToken, refreshSession } from '../user/actions'
import { getIsAuthenticated, getUserEmail } from '../user/selectors'
import { awaitRenewal, getTokenForAction } from './renewalEffects'
import { chooseTokenRoad, SIGNATURE_VERIFICATION_FAILED } from './tokenRoads'

const isOneTimeCode = ({ type }: RequestAction) =>
  oneTimeCodeRequests.some((request) => request.type === type)

function* failOneTimeCode(failure: FailedAction): Steps<Aftermath> {
  yield* put(logUserOut())
  yield* put(failure)
  globalNavigate(Route.SignIn)
  return 'failed'
}

/** The failure of a request that waited in vain for new tokens. */
function* putOlderError({ type, payload }: FailedAction): Steps<Aftermath> {
  yield* put<FailedAction>({ type, payload })
  return 'failed'
}

function* waitForNewTokens(failure: FailedAction): Steps<Aftermath> {
  const outcome = yield* awaitRenewal()
  if (outcome === 'fail') return yield* putOlderError(failure)
  return outcome === 'sendAgain' ? 'sendAgain' : 'endedWithoutAnswer'
}

function* renewTokens({ request, token }: FailedRun, failure: FailedAction): Steps<Aftermath> {
  // Another request may have had the token renewed while this one was on its way.
  const wasRenewed = (yield* getTokenForAction(request)) !== token
  // Or have ended the session while the key store was read: the next one is not this request's.
  if (!(yield* select(getIsAuthenticated))) return 'endedWithoutAnswer'
  if (wasRenewed) return 'sendAgain'
  yield* put(getUserAccessToken({ carriedAction: request }))
  return yield* waitForNewTokens(failure)
}

function* processTokenFailure(run: FailedRun, failure: FailedAction): Steps<Aftermath> {
  const { request } = run
  const { isRenewal = false } = rulesOf(request)
  const email = yield* select(getUserEmail)
  const isAuthenticated = yield* select(getIsAuthenticated)
  const road = chooseTokenRoad({
    body: failure.response?.data,
    isAuthenticated,
    isRefresh: isRenewal,
  })
  if (road?.event) {
    const properties = { currentEmail: email, action: request.type }
    yield* trackEvent(road.event, properties)
  }
  switch (road?.then) {
    case 'refresh':
      return yield* renewTokens(run, failure)
    case 'reauthenticate':
      yield* put(refreshSession())
      return isRenewal ? 'endedWithoutAnswer' : yield* waitForNewTokens(failure)
    case 'signOut':
      yield* put(logUserOut())
      // A signed-in user comes to the sign-in screen by the change of the root stack.
      if (!isAuthenticated) globalNavigate(Route.SignIn)
      return 'endedWithoutAnswer'
    case 'nothing':
      return 'endedWithoutAnswer'
    default:
      yield* put(failure)
      return 'failed'
  }
}

/** Tells the app of a failed request, unless a new token can mend it. */
export function* settleFailure(run: FailedRun, failure: FailedAction): Steps<Aftermath> {
  const { request, isFinal } = run
  const reason = failure.response?.data?.msg
  const isManualCheck = steeringOf(request).manualBiometryCheck
  if (reason === SIGNATURE_VERIFICATION_FAILED && !isManualCheck && isOneTimeCode(request)) {
    return yield* failOneTimeCode(failure)
  }
  // A check that the user started, and gave up or failed, leaves the session as it is.
  const isCheckFailed = reason === SIGNATURE_VERIFICATION_FAILED || reason === NOT_ENOUGH_SEGMENTS
  if (isFinal || (isManualCheck && isCheckFailed)) {
    yield* put(failure)
    return 'failed'
  }
  return yield* processTokenFailure(run, failure)
}
