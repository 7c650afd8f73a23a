import { onLeading } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { closeModal, setCurrentModal } from '@/core/modals/actions'
import { rulesOf } from '@/core/requests/defineRequest'
import { RequestGivenUp } from '@/core/requests/sender'
import { steeringOf } from '@/core/requests/steering'
import type { RequestAction } from '@/core/requests/types'
import { logUserOut } from '@/core/signIn/actions'
import { CANCELLED } from '@/platform/secureStore/types'
import { openBehindCheck } from '../personalDetailsSecurity/effects'
import {
  getUserAccessToken,
  refreshSession,
  retrievedRefreshToken,
  startBiometryCheck,
  userTokenWasSet,
} from '../user/actions'
import { getUserAccessTokenRequest } from '../user/requests'
import { getUserEmail } from '../user/selectors'
import { getAccessToken, getRefreshToken } from './tokenStorage'

function* askForRefreshToken(): Steps<string | null> {
  yield* put(setCurrentModal('RETRY_AUTHENTICATION_MODAL'))
  const answer = yield* takeFirst(retrievedRefreshToken, logUserOut)
  if (!retrievedRefreshToken.match(answer)) throw new RequestGivenUp()
  return answer.payload
}

/** The token that authorises a request: the refresh token for a refresh, else the access token. */
export function* getTokenForAction(request: RequestAction): Steps<string | null> {
  const steering = steeringOf(request)
  const email = steering.email || (yield* select(getUserEmail))
  if (!rulesOf(request).isRenewal) return steering.accessToken ?? (yield* getAccessToken(email))
  const stored = yield* getRefreshToken(email)
  return stored && stored !== CANCELLED ? stored : yield* askForRefreshToken()
}

const awaitEndOfRenewal = () =>
  takeFirst(userTokenWasSet, getUserAccessTokenRequest.failed, logUserOut)

/**
 * A check that the user started renews the session too. If the user gives it up, the renewal that
 * others wait for is still to come.
 */
const isFailedCheck = (end: RequestAction) =>
  getUserAccessTokenRequest.failed.match(end) && !!steeringOf(end).manualBiometryCheck

/** Asks for the password once, however many requests find the session expired. */
function* repeatAuthentication(): Steps {
  yield* put(setCurrentModal('SESSION_EXPIRATION_MODAL'))
  const outcome = yield* takeFirst(userTokenWasSet, logUserOut)
  if (userTokenWasSet.match(outcome)) yield* put(closeModal('SESSION_EXPIRATION_MODAL'))
}

/** Sends a token failure's request again, gives it up or fails it, as the new tokens allow. */
export function* awaitRenewal(): Steps<'sendAgain' | 'fail' | 'giveUp'> {
  const end = yield* awaitEndOfRenewal()
  if (isFailedCheck(end)) return yield* awaitRenewal()
  if (userTokenWasSet.match(end)) return 'sendAgain'
  return getUserAccessTokenRequest.failed.match(end) ? 'fail' : 'giveUp'
}

/**
 * Lets one renewal run at a time: a refresh token may serve only once, and each reading of it may
 * ask for the user's finger.
 */
export function* renewalSaga(): Steps {
  let isUnderWay = false

  function* renew(options?: Parameters<typeof getUserAccessTokenRequest>[0]): Steps<RequestAction> {
    isUnderWay = true
    yield* put(getUserAccessTokenRequest(options))
    const end = yield* awaitEndOfRenewal()
    isUnderWay = false
    return end
  }

  /** Serves all the requests that wait for a new access token, by a running renewal if it can. */
  function* renewForRequests({ payload }: ActionOf<typeof getUserAccessToken>): Steps {
    const isServed = isUnderWay && !isFailedCheck(yield* awaitEndOfRenewal())
    const { failsQuietly } = steeringOf(payload.carriedAction)
    if (!isServed) yield* renew({ failsQuietly })
  }

  /** A renewal under way has just asked for the same finger. */
  function* checkBiometry({ payload }: ActionOf<typeof startBiometryCheck>): Steps {
    const { email, nextScreen } = payload
    const end = yield* isUnderWay
      ? awaitEndOfRenewal()
      : renew({ email, manualBiometryCheck: true })
    if (nextScreen && userTokenWasSet.match(end)) openBehindCheck(nextScreen)
  }

  yield* onLeading(getUserAccessToken, renewForRequests)
  yield* onLeading(startBiometryCheck, checkBiometry)
  yield* onLeading(refreshSession, repeatAuthentication)
}
