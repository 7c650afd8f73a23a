import { NOT_ENOUGH_SEGMENTS } from '@/core/requests/types'
import type { ApiErrorBody } from '@/core/requests/types'
import { TOKEN_TYPES } from './types'

export const SIGNATURE_VERIFICATION_FAILED = 'Signature verification failed'
export const TOKEN_HAS_EXPIRED = 'Token has expired'
export const TOKEN_HAS_BEEN_REVOKED = 'Token has been revoked'

/** What the pipeline does about a refused token. */
export type TokenRoad = {
  then: 'refresh' | 'reauthenticate' | 'signOut' | 'fail' | 'nothing'
  event?: string
}

type Refusal = {
  body: ApiErrorBody | undefined
  isAuthenticated: boolean
  isRefresh: boolean
}

function renewAccessToken({ isAuthenticated, isRefresh }: Refusal): TokenRoad {
  // A refresh can't wait for the outcome of a refresh.
  if (isRefresh) return { then: 'fail' }
  return { then: isAuthenticated ? 'refresh' : 'signOut' }
}

/** Nothing when the failure is not about a token. */
export function chooseTokenRoad(refusal: Refusal): TokenRoad | null {
  const { body, isAuthenticated, isRefresh } = refusal
  const isAccessToken = body?.expiredTokenType === TOKEN_TYPES.ACCESS
  switch (body?.msg) {
    case SIGNATURE_VERIFICATION_FAILED:
      if (isRefresh) return { event: 'signatureVerificationFailed_Refresh', then: 'reauthenticate' }
      return {
        event: 'signatureVerificationFailed_Access',
        then: isAuthenticated ? 'refresh' : 'nothing',
      }
    case TOKEN_HAS_EXPIRED:
      if (!isAccessToken) return { event: 'tokenExpired', then: 'reauthenticate' }
      return renewAccessToken(refusal)
    case TOKEN_HAS_BEEN_REVOKED:
      if (!isAccessToken)
        return { event: 'tokenRevoked', then: isAuthenticated ? 'signOut' : 'fail' }
      return renewAccessToken(refusal)
    case NOT_ENOUGH_SEGMENTS:
      // The secure store has lost the token, as on a phone that was set up from a backup.
      if (isRefresh) return { then: 'reauthenticate' }
      return isAuthenticated ? { then: 'refresh' } : null
    default:
      return null
  }
}
