import { getAccessToken, getRefreshToken } from '@/accounts/tokens/tokenStorage'
import { retrievedRefreshToken, userTokenWasSet } from '@/accounts/user/actions'
import { getUserAccessTokenRequest } from '@/accounts/user/requests'
import { getUserEmail } from '@/accounts/user/selectors'
import { CANCELLED } from '@/platform/secureStore/types'
import { put, select, takeFirst } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { closeModal, setCurrentModal } from '../modals/actions'
import { logUserOut } from '../signIn/actions'
import { steeringOf } from './steering'
import type { RequestAction } from './types'

export const isRefresh = ({ type }: RequestAction) => type === getUserAccessTokenRequest.type

/** Thrown when the user signs out before a request could be sent. */
export class RequestGivenUp extends Error {}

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
  if (!isRefresh(request)) return steering.accessToken ?? (yield* getAccessToken(email))
  const stored = yield* getRefreshToken(email)
  return stored && stored !== CANCELLED ? stored : yield* askForRefreshToken()
}

/** Refreshes the access token once for all the requests that wait for it. */
export function* onGetUserToken(): Steps {
  yield* put(getUserAccessTokenRequest())
  yield* takeFirst(userTokenWasSet, getUserAccessTokenRequest.failed, logUserOut)
}

/** Asks for the password once, however many requests find the session expired. */
export function* repeatAuthentication(): Steps {
  yield* put(setCurrentModal('SESSION_EXPIRATION_MODAL'))
  const outcome = yield* takeFirst(userTokenWasSet, logUserOut)
  if (userTokenWasSet.match(outcome)) yield* put(closeModal('SESSION_EXPIRATION_MODAL'))
}

/** Sends a token failure's request again, gives it up or fails it, as the new tokens allow. */
export function* onWaitForGetUserTokenResult(): Steps<'sendAgain' | 'fail' | 'giveUp'> {
  const outcome = yield* takeFirst(userTokenWasSet, getUserAccessTokenRequest.failed, logUserOut)
  if (userTokenWasSet.match(outcome)) return 'sendAgain'
  return getUserAccessTokenRequest.failed.match(outcome) ? 'fail' : 'giveUp'
}
