/*
 * Issues random tokens and later finds the account behind one. A token carries no data itself; its
 * kind, account and expiry are in `state.tokens`, so a token counts only while its entry is there.
 */
import { randomUUID } from 'node:crypto'
import type { FastifyRequest } from 'fastify'

import { DAY, MINUTE } from '@/core/time/durations'
import { Refusal } from './refusal'
import { now } from './state'
import type { Account, State, TokenKind } from './state'

const lifetimes: Record<TokenKind, number> = { access: 15 * MINUTE, refresh: 30 * DAY }

function issueToken(state: State, { id: accountId }: Account, kind: TokenKind) {
  const token = `${kind}-${randomUUID()}`
  const expires = now(state) + lifetimes[kind]
  state.tokens.set(token, { kind, accountId, expires, isRevoked: false })
  return token
}

export const issueTokens = (state: State, account: Account) => ({
  accessToken: issueToken(state, account, 'access'),
  refreshToken: issueToken(state, account, 'refresh'),
})

/** The account that a request's token stands for; refuses the request in the backend's own words. */
export function accountOf(
  state: State,
  { headers }: Pick<FastifyRequest, 'headers'>,
  kind: TokenKind = 'access',
) {
  // A missing header and a literal "Bearer null" both become "null" and get the same refusal.
  const text = headers.authorization?.replace('Bearer ', '') ?? 'null'
  const token = state.tokens.get(text)
  if (text === 'null') throw new Refusal(401, { msg: 'Not enough segments' })
  // Covers an unknown token as well as one of the other kind, such as a refresh token sent as
  // access.
  if (token?.kind !== kind) throw new Refusal(401, { msg: 'Signature verification failed' })
  if (token.isRevoked) {
    throw new Refusal(401, { msg: 'Token has been revoked', expiredTokenType: kind })
  }
  // The moment of expiry already counts as expired. A token both revoked and expired is reported
  // as revoked.
  if (token.expires <= now(state)) {
    throw new Refusal(401, { msg: 'Token has expired', expiredTokenType: kind })
  }
  return state.accounts.find(({ id }) => id === token.accountId)!
}
