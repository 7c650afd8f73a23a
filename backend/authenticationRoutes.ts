import type { FastifyInstance, FastifyRequest } from 'fastify'

import type { verifyOtpCodeOnSignInRequest } from '../src/accounts/authentication/codeRequests'
import type { signinRequest } from '../src/accounts/authentication/requests'
import type { getUserAccessTokenRequest } from '../src/accounts/user/requests'
import type { AnswerTo } from '../src/core/requests/defineRequest'
import { newCode } from './codes'
import { Refusal } from './refusal'
import { signInAnswer } from './signInAnswer'
import { findAccount } from './state'
import type { State } from './state'
import { checkToken, issueTokens } from './tokens'

type Body<Fields> = { Body: Fields }

export function addAuthenticationRoutes(
  server: FastifyInstance,
  state: State,
  onCode?: (email: string, code: string) => void,
) {
  const sendCode = async (request: FastifyRequest) => {
    const email = checkToken(state, request.headers.authorization, 'access')
    const code = newCode()
    state.codes.set(email, code)
    onCode?.(email, code)
    return { ok: true }
  }

  const verifyCode = async (request: FastifyRequest<Body<{ otpCode: string }>>) => {
    const email = checkToken(state, request.headers.authorization, 'access')
    if (state.codes.get(email) !== request.body.otpCode) {
      throw new Refusal(400, { msg: 'Wrong code' })
    }
    state.codes.delete(email)
    return issueTokens(state, email) satisfies AnswerTo<typeof verifyOtpCodeOnSignInRequest>
  }

  server.post<Body<{ email: string; password: string }>>('/api/v2/auth/login', async ({ body }) => {
    const account = findAccount(state, body.email)
    if (account?.password !== body.password) throw new Refusal(403, { msg: 'Wrong credentials' })
    return signInAnswer(state, account) satisfies AnswerTo<typeof signinRequest>
  })

  for (const address of ['phone_number', 'email']) {
    server.post(`/api/v2/auth/signin/${address}/send_otp`, sendCode)
    server.post(`/api/v2/auth/signin/${address}/verify_otp`, verifyCode)
  }

  server.post('/api/v1/auth/refresh', async (request) => {
    const email = checkToken(state, request.headers.authorization, 'refresh')
    return issueTokens(state, email) satisfies AnswerTo<typeof getUserAccessTokenRequest>
  })

  server.post('/api/v1/auth/logout', async (request) => {
    checkToken(state, request.headers.authorization, 'access')
    return { ok: true }
  })
}
