import { trackEvent } from '@/core/analytics/trackEvent'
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
  setRefreshTokenWithBiometry,
} from './tokenStorage'

/** Stores the tokens of an answer, then lets the requests go on that wait for them. */
export function* setTokensToKeyChain(email: string, { accessToken, refreshToken }: Tokens): Steps {
  if (accessToken) yield* setAccessToken(email, accessToken)
  if (refreshToken) yield* setRefreshToken(email, refreshToken)
  yield* put(userTokenWasSet())
}

// A write may fail in silence: a token is copied only when it can be read back.

function* copyAccessToken(from: string, to: string): Steps<boolean> {
  const token = yield* getAccessToken(from)
  if (!token) return true
  yield* setAccessToken(to, token)
  return (yield* getAccessToken(to)) === token
}

function* copyRefreshToken(from: string, to: string, isProtected: boolean): Steps<boolean> {
  const token = yield* getRefreshTokenWithoutBiometry(from)
  // A protected token exists even if the phone does not give it out.
  if (!token || token === CANCELLED) return !token && !isProtected
  yield* (isProtected ? setRefreshTokenWithBiometry : setRefreshToken)(to, token)
  return (yield* getRefreshTokenWithoutBiometry(to)) === token
}

/**
 * Follows a change of the user's address. Tokens are found by it, so the old one stays until they
 * lie under the new one; the account's next answer brings another try.
 */
export function* followAddress(answered: string): Steps {
  const old = yield* select(getUserEmail)
  const email = keptEmail(old, answered)
  if (email === old) return

  const isEnrolled = yield* select(getIsCurrentUserEnrolledWithBiometrics)
  const areCopied =
    (yield* copyRefreshToken(old, email, isEnrolled)) && (yield* copyAccessToken(old, email))
  if (!areCopied) return
  if (isEnrolled) {
    yield* put(disableBiometricsForUser(old))
    yield* put(enableBiometricsForUser(email))
  }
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
    yield* trackEvent('accessTokenStorageUpdate')
    yield* setAccessToken(email, accessToken)
  }
  if (refreshToken) {
    yield* trackEvent('refreshTokenStorageUpdate')
    yield* setRefreshToken(email, refreshToken)
  }
  const isAccessSafe = !accessToken || (yield* getAccessToken(email)) === accessToken
  const isRefreshSafe =
    !refreshToken || (yield* getRefreshTokenWithoutBiometry(email)) === refreshToken
  if (isAccessSafe && isRefreshSafe) yield* put(clearStateTokens())
}
