import { call, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { secureStore } from '@/platform/secureStore'
import { getUsersEnrolledWithBiometrics } from '../biometrics/selectors'
import { getKeyName } from './keyName'
import { TOKEN_TYPES } from './types'
import type { TokenType } from './types'

function* isEnrolled(email: string): Steps<boolean> {
  return (yield* select(getUsersEnrolledWithBiometrics)).includes(email)
}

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

export function* clearAccessToken(email: string): Steps {
  yield* call(secureStore.resetKey, getKeyName(email, TOKEN_TYPES.ACCESS))
}

export function* clearRefreshToken(email: string): Steps {
  yield* call(secureStore.resetKey, getKeyName(email, TOKEN_TYPES.REFRESH))
}
