import { call, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { crashReporting } from '@/platform/crashReporting'
import { secureStore } from '@/platform/secureStore'
import { getIsEnrolledWithBiometrics } from '../biometrics/selectors'
import { getKeyName } from './keyName'
import { TOKEN_TYPES } from './types'
import type { TokenType } from './types'

const isEnrolled = (email: string) => select(getIsEnrolledWithBiometrics(email))

function* read(email: string, type: TokenType, isProtected: boolean): Steps<string | null> {
  return email ? yield* call(secureStore.getKey, getKeyName(email, type), isProtected) : null
}

function* write(email: string, type: TokenType, token: string, isProtected: boolean): Steps {
  if (email) yield* call(secureStore.setKey, getKeyName(email, type), token, isProtected)
}

export const getAccessToken = (email: string) => read(email, TOKEN_TYPES.ACCESS, false)

/** Asks for the finger or face of a user who has biometric unlock on. */
export function* getRefreshToken(email: string): Steps<string | null> {
  return yield* read(email, TOKEN_TYPES.REFRESH, yield* isEnrolled(email))
}

export const getRefreshTokenWithBiometry = (email: string) => read(email, TOKEN_TYPES.REFRESH, true)

export const getRefreshTokenWithoutBiometry = (email: string) =>
  read(email, TOKEN_TYPES.REFRESH, false)

export const setAccessToken = (email: string, token: string) =>
  write(email, TOKEN_TYPES.ACCESS, token, false)

export function* setRefreshToken(email: string, token: string): Steps {
  yield* write(email, TOKEN_TYPES.REFRESH, token, yield* isEnrolled(email))
}

export const setRefreshTokenWithBiometry = (email: string, token: string) =>
  write(email, TOKEN_TYPES.REFRESH, token, true)

export const setRefreshTokenWithoutBiometry = (email: string, token: string) =>
  write(email, TOKEN_TYPES.REFRESH, token, false)

/** A token that can't be deleted is reported, and holds nothing up. */
function* clear(email: string, type: TokenType): Steps {
  try {
    yield* call(secureStore.resetKey, getKeyName(email, type))
  } catch (error) {
    crashReporting.captureException(error, { level: 'warning', tags: { method: 'resetKey' } })
  }
}

export const clearAccessToken = (email: string) => clear(email, TOKEN_TYPES.ACCESS)
export const clearRefreshToken = (email: string) => clear(email, TOKEN_TYPES.REFRESH)
