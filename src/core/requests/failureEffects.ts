import { oneTimeCodeRequests } from '@/accounts/authentication/codeRequests'
import { logUserOutRequest } from '@/accounts/authentication/requests'
import { getUserAccessToken, refreshSession } from '@/accounts/user/actions'
import { getIsAuthenticated, getUserEmail } from '@/accounts/user/selectors'
import { crashReporting } from '@/platform/crashReporting'
import { trackEvent } from '../analytics/trackEvent'
import { setIsDown } from '../downtime/actions'
import { put, select } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { globalNavigate } from '../navigation/globalNavigation'
import { Route } from '../navigation/routes'
import { logUserOut } from '../signIn/actions'
import { isServerError, toFailedAction } from './failure'
import { steeringOf } from './steering'
import { getTokenForAction, isRefresh, onWaitForGetUserTokenResult } from './tokenEffects'
import { chooseTokenRoad, NOT_ENOUGH_SEGMENTS, SIGNATURE_VERIFICATION_FAILED } from './tokenRoads'
import type { FailedAction, RequestAction } from './types'

/** A failed run of a request, with the token that the backend may have refused. */
export type FailedRun = {
  request: RequestAction
  token: string | null
  /** A refused token is a failure like any other: nothing is renewed, and nobody signed out. */
  isFinal: boolean
}

/** What becomes of the request after its failure was dealt with. */
export type Aftermath = 'failed' | 'sendAgain' | 'endedWithoutAnswer'

const isSignOut = ({ type }: RequestAction) => type === logUserOutRequest.type

const isOneTimeCode = ({ type }: RequestAction) =>
  oneTimeCodeRequests.some((request) => request.type === type)

function* showDowntime(request: RequestAction, { response }: FailedAction): Steps {
  // The sign-out's own 503 must not start another sign-out: it would send the request again.
  if (!isSignOut(request)) yield* put(logUserOut())
  yield* put(
    setIsDown({ isDown: true, maintenanceUntil: response?.data?.maintenanceUntil ?? false }),
  )
  // The query may hold what the user was looking for.
  yield* trackEvent('apiReturned_ERROR_503', { api: response?.url?.split('?')[0] })
}

function* reportServerError(request: RequestAction, failure: FailedAction): Steps {
  const status = Number(failure.status)
  if (status === 503) yield* showDowntime(request, failure)
  if (isServerError(status)) {
    crashReporting.captureMessage('Application caught a 500+ error', {
      level: 'error',
      tags: { errorCode: String(status), actionType: request.type },
    })
  }
}

function* processSignatureVerificationFailedOnOTP(failure: FailedAction): Steps<Aftermath> {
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
  const outcome = yield* onWaitForGetUserTokenResult()
  if (outcome === 'fail') return yield* putOlderError(failure)
  return outcome === 'sendAgain' ? 'sendAgain' : 'endedWithoutAnswer'
}

function* processTokenFailure(run: FailedRun, failure: FailedAction): Steps<Aftermath> {
  const { request, token } = run
  const email = yield* select(getUserEmail)
  const isAuthenticated = yield* select(getIsAuthenticated)
  const road = chooseTokenRoad({
    body: failure.response?.data,
    isAuthenticated,
    isRefresh: isRefresh(request),
  })
  if (road?.event) {
    const properties = { currentEmail: email, action: request.type }
    yield* trackEvent(road.event, properties)
  }
  switch (road?.then) {
    case 'refresh': {
      // Another request may have had the token renewed while this one was on its way.
      const wasRenewed = (yield* getTokenForAction(request)) !== token
      // Or have ended the session while the key store was read: the next one is not this request's.
      if (!(yield* select(getIsAuthenticated))) return 'endedWithoutAnswer'
      if (wasRenewed) return 'sendAgain'
      yield* put(getUserAccessToken({ carriedAction: request }))
      return yield* waitForNewTokens(failure)
    }
    case 'reauthenticate':
      yield* put(refreshSession())
      return isRefresh(request) ? 'endedWithoutAnswer' : yield* waitForNewTokens(failure)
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

export function* handleFailedRequest(run: FailedRun, error: unknown): Steps<Aftermath> {
  const { request, isFinal } = run
  const failure = toFailedAction(request, error)
  yield* reportServerError(request, failure)
  if (isSignOut(request)) return 'endedWithoutAnswer'

  const reason = failure.response?.data?.msg
  const isManualCheck = steeringOf(request).manualBiometryCheck
  if (reason === SIGNATURE_VERIFICATION_FAILED && !isManualCheck && isOneTimeCode(request)) {
    return yield* processSignatureVerificationFailedOnOTP(failure)
  }
  // A check that the user started, and gave up or failed, leaves the session as it is.
  const isCheckFailed = reason === SIGNATURE_VERIFICATION_FAILED || reason === NOT_ENOUGH_SEGMENTS
  if (isFinal || (isManualCheck && isCheckFailed)) {
    yield* put(failure)
    return 'failed'
  }
  return yield* processTokenFailure(run, failure)
}
