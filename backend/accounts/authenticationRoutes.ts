import type { FastifyInstance } from 'fastify'

import type { signinRequest } from '@/accounts/authentication/requests'
import type { signupRequest } from '@/accounts/signUp/requests'
import type { getUserAccessTokenRequest } from '@/accounts/user/requests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { toInstant } from '@/core/time/instants'
import type { Territory } from '@/i18n/territories'
import { availableCourses } from '@backend/content/courses'
import { Refusal } from '@backend/core/refusal'
import type { Body } from '@backend/core/routeTypes'
import type { Account, State } from '@backend/core/state'
import { findAccount, now } from '@backend/core/state'
import { accountOf, issueTokens } from '@backend/core/tokens'
import { NEVER } from './patients'
import { signInAnswer } from './signInAnswer'

type Registration = {
  email: string
  password: string
  firstName: string
  lastName: string
  marketingConsent: boolean
  territory: Territory | null
  timezone: string
}

const newAccount = (state: State, body: Registration): Account => ({
  id: state.accounts.length + 1,
  password: body.password,
  phoneNumberVerified: false,
  passwordExpireDate: NEVER,
  record: {
    email: body.email.toLowerCase(),
    firstName: body.firstName,
    lastName: body.lastName,
    territory: body.territory ? { code: body.territory } : undefined,
    timezone: body.timezone,
    dateCreated: toInstant(now(state)),
    weeklyEmailConsent: body.marketingConsent,
    marketingConsent: body.marketingConsent,
    availableCourses,
  },
})

export function addAuthenticationRoutes(server: FastifyInstance, state: State) {
  server.post<Body<Registration>>('/api/v2/auth/register', async ({ body }) => {
    if (findAccount(state, body.email)) throw new Refusal(400, { msg: 'User already exists' })
    const account = newAccount(state, body)
    state.accounts.push(account)
    return {
      ...issueTokens(state, account),
      userId: account.id,
    } satisfies AnswerTo<typeof signupRequest>
  })

  server.post<Body<{ email: string; password: string }>>('/api/v2/auth/login', async ({ body }) => {
    const account = findAccount(state, body.email)
    if (account?.password !== body.password) throw new Refusal(403, { msg: 'Wrong credentials' })
    return signInAnswer(state, account) satisfies AnswerTo<typeof signinRequest>
  })

  server.post('/api/v1/auth/refresh', async (request) => {
    const account = accountOf(state, request, 'refresh')
    return issueTokens(state, account) satisfies AnswerTo<typeof getUserAccessTokenRequest>
  })

  server.post('/api/v1/auth/logout', async (request) => {
    accountOf(state, request)
    return { ok: true }
  })
}
