/*
 * Lets tests read and change the shared `state` from outside: codes, clock, tokens, service
 * answers and accounts. Changes are made in place, so other routes that hold the same objects see
 * them at their next request.
 */
import type { FastifyInstance } from 'fastify'

import type { Body, OfAccount } from './routeTypes'
import { findAccount, namedAccount, now } from './state'
import type { Account, Service, State, TokenKind } from './state'
import { issueTokens } from './tokens'

/** The address at which journeys steer the stand-in and look into it. */
export function addControlRoutes(server: FastifyInstance, state: State) {
  // An unknown email falls back to id 0, and where no code is kept the answer is null, not a 404.
  server.get<OfAccount>('/control/codes/:email', async ({ params }) => ({
    code: state.codes.get(findAccount(state, params.email)?.id ?? 0) ?? null,
  }))

  server.get('/control/clock', async () => now(state))

  server.post<Body<{ milliseconds: number }>>('/control/clock', async ({ body }) => {
    // Shifts add up: two posts of 60000 put the clock two minutes ahead.
    state.clockOffset += body.milliseconds
    return now(state)
  })

  server.post<OfAccount>('/control/tokens/:email', async ({ params }) =>
    issueTokens(state, namedAccount(state, params)),
  )

  server.patch<Body<Partial<Service>>>('/control/service', async ({ body }) =>
    Object.assign(state.service, body),
  )

  server.post<Body<{ kind: TokenKind; change: 'expire' | 'revoke' }>>(
    '/control/tokens',
    async ({ body }) => {
      for (const token of state.tokens.values()) {
        if (token.kind !== body.kind) continue
        // Zero lies before any present time, so `accountOf` finds the token expired. Tokens issued
        // later are not touched.
        if (body.change === 'expire') token.expires = 0
        else token.isRevoked = true
      }
      return { ok: true }
    },
  )

  server.get<OfAccount>('/control/accounts/:email', async ({ params }) =>
    findAccount(state, params.email),
  )

  server.patch<OfAccount & { Body: Partial<Account> }>(
    '/control/accounts/:email',
    async ({ params, body }) => {
      const account = namedAccount(state, params)
      // `Object.assign` is shallow, so the record is merged on its own; otherwise a patch of one
      // field would drop the rest. The account object itself must stay, as `accountData` keeps its
      // data by it.
      Object.assign(account, body, { record: { ...account.record, ...body.record } })
      return { ok: true }
    },
  )
}
