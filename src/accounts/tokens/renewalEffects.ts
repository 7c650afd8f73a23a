import { onLeading } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { closeModal, setCurrentModal } from '@/core/modals/actions'
import { rulesOf } from '@/core/requests/defineRequest'
import { RequestGivenUp } from '@/core/requests/sender'
import { steeringOf } from '@/core/requests/steering'
import type { RequestAction } from '@/core/requests/types'
import { logUserOut } from '@/core/signIn/actions'
import { CANCELLED } from '@/platform/secureStore/types'
import {
  getUserAccessToken,
  refreshSession,
  retrievedRefreshToken,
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

/** Refreshes the access token once for all the requests that wait for it. */
function* renewAccessToken(): Steps {
  yield* put(getUserAccessTokenRequest())
  yield* takeFirst(userTokenWasSet, getUserAccessTokenRequest.failed, logUserOut)
}

/** Asks for the password once, however many requests find the session expired. */
function* repeatAuthentication(): Steps {
  yield* put(setCurrentModal('SESSION_EXPIRATION_MODAL'))
  const outcome = yield* takeFirst(userTokenWasSet, logUserOut)
  if (userTokenWasSet.match(outcome)) yield* put(closeModal('SESSION_EXPIRATION_MODAL'))
}

/** Sends a token failure's request again, gives it up or fails it, as the new tokens allow. */
export function* awaitRenewal(): Steps<'sendAgain' | 'fail' | 'giveUp'> {
  const outcome = yield* takeFirst(userTokenWasSet, getUserAccessTokenRequest.failed, logUserOut)
  if (userTokenWasSet.match(outcome)) return 'sendAgain'
  return getUserAccessTokenRequest.failed.match(outcome) ? 'fail' : 'giveUp'
}

export function* renewalSaga(): Steps {
  yield* onLeading(getUserAccessToken, renewAccessToken)
  yield* onLeading(refreshSession, repeatAuthentication)
}
