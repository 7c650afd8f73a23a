import { trackMixpanelEvent } from '@/core/analytics/actions'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { CANCELLED } from '@/platform/secureStore/types'
import type { Tokens } from '../authentication/types'
import { disableBiometricsForUser, enableBiometricsForUser } from '../biometrics/actions'
import { getIsCurrentUserEnrolledWithBiometrics } from '../biometrics/selectors'
import { clearStateTokens, setUserEmail, userTokenWasSet } from '../user/actions'
import { keptEmail } from '../user/keptEmail'
import { getStateAccessToken, getStateRefreshToken, getUserEmail } from '../user/selectors'
import {
  clearAccessToken,
  clearRefreshToken,
  getAccessToken,
  getRefreshTokenWithoutBiometry,
  setAccessToken,
  setRefreshToken,
} from './tokenStorage'

/** Stores the tokens of an answer, then lets the requests go on that wait for them. */
export function* setTokensToKeyChain(email: string, { accessToken, refreshToken }: Tokens): Steps {
  if (accessToken) yield* setAccessToken(email, accessToken)
  if (refreshToken) yield* setRefreshToken(email, refreshToken)
  yield* put(userTokenWasSet())
}

/**
 * Follows a change of the user's address. Tokens are found by it, so they lie under the new one
 * before any request looks for them there.
 */
export function* followAddress(answered: string): Steps {
  const old = yield* select(getUserEmail)
  const email = keptEmail(old, answered)
  if (email === old) return

  const accessToken = yield* getAccessToken(old)
  const refreshToken = yield* getRefreshTokenWithoutBiometry(old)
  if (yield* select(getIsCurrentUserEnrolledWithBiometrics)) {
    yield* put(disableBiometricsForUser(old))
    yield* put(enableBiometricsForUser(email))
  }
  if (accessToken) yield* setAccessToken(email, accessToken)
  if (refreshToken && refreshToken !== CANCELLED) yield* setRefreshToken(email, refreshToken)
  yield* put(setUserEmail(email))
  yield* clearAccessToken(old)
  yield* clearRefreshToken(old)
}

/** Moves the copies that earlier versions stored; they go only once the tokens lie safe. */
export function* moveStoredTokens(): Steps {
  const email = yield* select(getUserEmail)
  const accessToken = yield* select(getStateAccessToken)
  const refreshToken = yield* select(getStateRefreshToken)
  if (!email || !(accessToken || refreshToken)) return
  if (accessToken) {
    yield* put(trackMixpanelEvent({ eventName: 'accessTokenStorageUpdate' }))
    yield* setAccessToken(email, accessToken)
  }
  if (refreshToken) {
    yield* put(trackMixpanelEvent({ eventName: 'refreshTokenStorageUpdate' }))
    yield* setRefreshToken(email, refreshToken)
  }
  const isAccessSafe = !accessToken || (yield* getAccessToken(email)) === accessToken
  const isRefreshSafe =
    !refreshToken || (yield* getRefreshTokenWithoutBiometry(email)) === refreshToken
  if (isAccessSafe && isRefreshSafe) yield* put(clearStateTokens())
}
