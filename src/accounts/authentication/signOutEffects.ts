import { spawn, take } from 'redux-saga/effects'

import { onEvery, onLeading } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { clearActiveRequests } from '@/core/loading/actions'
import { requestEndedWithoutAnswer } from '@/core/requests/actions'
import { setIsDefaultLocaleSet } from '@/i18n/actions'
import { resetCompleteProfileData } from '../profile/actions'
import { clearAccessToken, getAccessToken } from '../tokens/tokenStorage'
import { clearStateTokens, resetUserDetails } from '../user/actions'
import { forgetIdentity } from '../user/identity'
import { getUserEmail } from '../user/selectors'
import { logUserOut, userAskedToSignOut } from './actions'
import { logUserOutRequest } from './requests'

const isEndOfSignOut = (email: string) => (action: unknown) => {
  if (logUserOutRequest.succeeded.match(action)) return action.payload.email === email
  if (!requestEndedWithoutAnswer.match(action)) return false
  const request = action.payload
  return logUserOutRequest.match(request) && request.payload.email === email
}

/** Ends the session at the backend, then forgets its token, whatever the backend answered. */
function* endSession(email: string): Steps {
  const leavingToken = yield* getAccessToken(email)
  yield* put(logUserOutRequest({ email }))
  yield take(isEndOfSignOut(email))
  yield* put(clearStateTokens())
  // The same user may have signed in again meanwhile.
  if ((yield* getAccessToken(email)) === leavingToken) yield* clearAccessToken(email)
}

function* onLogUserOut(): Steps {
  forgetIdentity()
  yield* put(clearActiveRequests())
  yield* put(resetCompleteProfileData())
  const email = yield* select(getUserEmail)
  yield* put(resetUserDetails())
  if (email) yield spawn(endSession, email)
  yield* put(setIsDefaultLocaleSet(false))
}

export function* signOutSaga(): Steps {
  yield* onEvery(userAskedToSignOut, () => put(logUserOut()))
  yield* onLeading(logUserOut, onLogUserOut)
}
