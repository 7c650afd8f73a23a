/*
 * Issues random tokens and later looks them up in `state.tokens`, which alone knows their kind,
 * owner and end. Both steps use the state's clock, so moving it ahead makes tokens expire.
 */
import { randomUUID } from 'node:crypto'

import { Refusal } from './refusal'
import { now } from './state'
import type { State, TokenKind } from './state'

const MINUTE = 60_000
const lifetimes: Record<TokenKind, number> = { access: 15 * MINUTE, refresh: 30 * 24 * 60 * MINUTE }

function issueToken(state: State, email: string, kind: TokenKind) {
  const token = `${kind}-${randomUUID()}`
  state.tokens.set(token, { kind, email, expires: now(state) + lifetimes[kind], isRevoked: false })
  return token
}

export const issueTokens = (state: State, email: string) => ({
  accessToken: issueToken(state, email, 'access'),
  refreshToken: issueToken(state, email, 'refresh'),
})

/** Whom a request's token stands for; refuses the request in the backend's own words. */
export function checkToken(state: State, authorization: string | undefined, kind: TokenKind) {
  // A missing header is treated like "Bearer null": both get the first refusal.
  const text = authorization?.replace('Bearer ', '') ?? 'null'
  const token = state.tokens.get(text)
  if (text === 'null') throw new Refusal(401, { msg: 'Not enough segments' })
  // An unknown token and one of the other kind are refused alike.
  if (token?.kind !== kind) throw new Refusal(401, { msg: 'Signature verification failed' })
  if (token.isRevoked) {
    throw new Refusal(401, { msg: 'Token has been revoked', expiredTokenType: kind })
  }
  // The last moment is already too late: an access token issued at 0 fails from 900,000 on.
  if (token.expires <= now(state)) {
    throw new Refusal(401, { msg: 'Token has expired', expiredTokenType: kind })
  }
  return token.email
}
