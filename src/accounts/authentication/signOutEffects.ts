/*
 * Ends a session on the phone and tells the backend. `logUserOut` first clears the identity, open
 * requests and user state, while a detached task deletes the access token and sends the request.
 * The state is thus reset without waiting for storage or network.
 */
import { spawn } from 'redux-saga/effects'

import { onEvery, onLeading } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { clearActiveRequests } from '@/core/loading/actions'
import { logUserOut, userAskedToSignOut } from '@/core/signIn/actions'
import { setIsDefaultLocaleSet } from '@/i18n/actions'
import { getPushDeviceToken } from '@/notifications/selectors'
import { resetCompleteProfileData } from '../profile/actions'
import { clearAccessToken, getAccessToken } from '../tokens/tokenStorage'
import { resetUserDetails } from '../user/actions'
import { forgetIdentity, forgetPushToken } from '../user/identity'
import { getUserEmail } from '../user/selectors'
import { logUserOutRequest } from './requests'

/** The token leaves the phone first: the app may be closed before the backend has answered. */
function* endSession(email: string): Steps {
  // Read before it is cleared, because the request still has to carry it.
  const accessToken = yield* getAccessToken(email)
  yield* clearAccessToken(email)
  yield* put(logUserOutRequest({ email, accessToken }))
}

function* onLogUserOut(): Steps {
  const pushToken = yield* select(getPushDeviceToken)
  if (pushToken) forgetPushToken(pushToken)
  forgetIdentity()
  yield* put(clearActiveRequests())
  yield* put(resetCompleteProfileData())
  // Must be read before `resetUserDetails` empties it; a repeated sign-out then finds no email and
  // skips `endSession`.
  const email = yield* select(getUserEmail)
  yield* put(resetUserDetails())
  // Spawned, so that an error from the secure store doesn't abort the rest of this handler.
  if (email) yield spawn(endSession, email)
  yield* put(setIsDefaultLocaleSet(false))
}

export function* signOutSaga(): Steps {
  yield* onEvery(userAskedToSignOut, () => put(logUserOut()))
  yield* onLeading(logUserOut, onLogUserOut)
}
