/*
 * Registers the routes by which a person makes an account, signs in, renews tokens and signs out.
 * Each handler works on the one `state` passed in: registering appends to `state.accounts`, and
 * signing in searches there by email. Tokens are tied to an email here, so `checkToken` hands back
 * the email that `issueTokens` then takes. Failures leave a handler as a thrown `Refusal`.
 */
import type { FastifyInstance } from 'fastify'

import type { signinRequest } from '../src/accounts/authentication/requests'
import type { Territory } from '../src/accounts/profile/territories'
import type { signupRequest } from '../src/accounts/signUp/requests'
import type { getUserAccessTokenRequest } from '../src/accounts/user/requests'
import type { AnswerTo } from '../src/core/requests/defineRequest'
import { Refusal } from './refusal'
import { signInAnswer } from './signInAnswer'
import { findAccount, now } from './state'
import type { Account, State } from './state'
import { checkToken, issueTokens } from './tokens'

type Body<Fields> = { Body: Fields }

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
  passwordExpireDate: '2099-01-01T00:00:00Z',
  record: {
    email: body.email.toLowerCase(),
    firstName: body.firstName,
    lastName: body.lastName,
    territory: body.territory ? { code: body.territory } : undefined,
    timezone: body.timezone,
    dateCreated: new Date(now(state)).toISOString(),
    weeklyEmailConsent: body.marketingConsent,
    marketingConsent: body.marketingConsent,
  },
})

export function addAuthenticationRoutes(server: FastifyInstance, state: State) {
  server.post<Body<Registration>>('/api/v2/auth/register', async ({ body }) => {
    // Comes before the account is built, so a refused request changes nothing. There is no `await`
    // between this check and the push, so two requests for one address cannot both pass it.
    if (findAccount(state, body.email)) throw new Refusal(400, { msg: 'User already exists' })
    const account = newAccount(state, body)
    state.accounts.push(account)
    return {
      ...issueTokens(state, account.record.email),
      userId: account.id,
    } satisfies AnswerTo<typeof signupRequest>
  })

  server.post<Body<{ email: string; password: string }>>('/api/v2/auth/login', async ({ body }) => {
    const account = findAccount(state, body.email)
    // An unknown email leaves `account` undefined, so it gets the same 403 as a wrong password.
    if (account?.password !== body.password) throw new Refusal(403, { msg: 'Wrong credentials' })
    return signInAnswer(state, account) satisfies AnswerTo<typeof signinRequest>
  })

  server.post('/api/v1/auth/refresh', async (request) => {
    const email = checkToken(state, request.headers.authorization, 'refresh')
    return issueTokens(state, email) satisfies AnswerTo<typeof getUserAccessTokenRequest>
  })

  server.post('/api/v1/auth/logout', async (request) => {
    checkToken(state, request.headers.authorization, 'access')
    return { ok: true }
  })
}
