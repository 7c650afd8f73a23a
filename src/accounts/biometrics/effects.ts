/*
 * Turns biometric unlock on or off by storing the refresh token anew, with or without a guard. A
 * toggle finds the token, writes it, reads it back, and records the choice in the store if both
 * match. It also marks the app ready for the biometric offer once the user's details have arrived.
 */
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEachInTurn, onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { CANCELLED } from '@/platform/secureStore/types'
import { moveStoredTokens } from '../tokens/effects'
import {
  getRefreshToken,
  getRefreshTokenWithBiometry,
  getRefreshTokenWithoutBiometry,
  setRefreshTokenWithBiometry,
  setRefreshTokenWithoutBiometry,
} from '../tokens/tokenStorage'
import { getUserDetailsRequest } from '../user/requests'
import { getStateRefreshToken } from '../user/selectors'
import {
  disableBiometricsForUser,
  enableBiometricsForUser,
  setReadyToShowBiometricsModal,
  toggleBiometricsForUser,
} from './actions'

/** The token to store anew, which may still lie where earlier versions kept it. */
function* findRefreshToken(email: string): Steps<string | null> {
  const stored = yield* getRefreshToken(email)
  // Moving makes sense just when storage is empty and the state still holds a token.
  if (stored || !(yield* select(getStateRefreshToken))) return stored
  yield* moveStoredTokens()
  return yield* getRefreshToken(email)
}

// A write may fail in silence, and new tokens may arrive while the user is asked for a finger:
// only what is read back counts.

function* turnOn(email: string, token: string): Steps<boolean> {
  yield* setRefreshTokenWithBiometry(email, token)
  // This read asks for the finger; a cancelled prompt yields something other than the token, and
  // the choice stays off.
  if ((yield* getRefreshTokenWithBiometry(email)) !== token) return false
  yield* trackEvent('enabledBiometricUnlock')
  yield* put(enableBiometricsForUser(email))
  return true
}

function* turnOff(email: string, token: string): Steps<boolean> {
  yield* setRefreshTokenWithoutBiometry(email, token)
  // Read without a prompt, which also shows that the token is now free of its guard.
  if ((yield* getRefreshTokenWithoutBiometry(email)) !== token) return false
  yield* trackEvent('disabledBiometricUnlock')
  yield* put(disableBiometricsForUser(email))
  return true
}

function* onToggleBiometricsForUser({
  payload: { email, value, onFailCallback },
}: ActionOf<typeof toggleBiometricsForUser>): Steps {
  const token = yield* findRefreshToken(email)
  // Neither a missing token nor a cancelled prompt may reach the write, which would replace the
  // real token.
  const isReadable = token && token !== CANCELLED
  const isDone = isReadable && (yield* value ? turnOn(email, token) : turnOff(email, token))
  // If turning on fails, `value` is true and the caller gets false back.
  if (!isDone) onFailCallback(!value)
}

function* onGetUserDetailsSuccess(): Steps {
  yield* put(setReadyToShowBiometricsModal(true))
}

export function* settingsSaga(): Steps {
  // In turn, so that one toggle's write can't fall between another's write and its read-back.
  yield* onEachInTurn(toggleBiometricsForUser, onToggleBiometricsForUser)
  yield* onEvery(getUserDetailsRequest.succeeded, onGetUserDetailsSuccess)
}
