/*
 * Sets a new password in two ways: with a code sent for an email address, or with the access token
 * of a signed-in user. The first way runs through send_otp, verify_otp and reset, which share the
 * codes that the state keeps by email. Both ways end in renewPassword and a sign-in answer.
 */
import type { FastifyInstance } from 'fastify'

import type {
  setNewPasswordRequest,
  setUpdatePasswordRequest,
} from '../src/accounts/passwordReset/requests'
import type { AnswerTo } from '../src/core/requests/defineRequest'
import { newCode } from './codes'
import { Refusal } from './refusal'
import { signInAnswer } from './signInAnswer'
import { findAccount } from './state'
import type { Account, State } from './state'
import { checkToken } from './tokens'

type Body<Fields> = { Body: Fields }
type Reset = { email: string; otpCode: string; password: string }

const NEVER = '2099-01-01T00:00:00Z'

/**
 * The expiry date moves along with the password, or an account whose password had run out would
 * still count as expired after the change.
 */
function renewPassword(account: Account, password: string) {
  account.password = password
  account.passwordExpireDate = NEVER
}

export function addPasswordRoutes(
  server: FastifyInstance,
  state: State,
  onCode?: (email: string, code: string) => void,
) {
  const checkCode = ({ email, otpCode }: Pick<Reset, 'email' | 'otpCode'>) => {
    if (state.codes.get(email) !== otpCode) throw new Refusal(400, { msg: 'Wrong code' })
  }

  server.post<Body<{ email: string }>>(
    '/api/v2/auth/reset_password/email/send_otp',
    async ({ body: { email } }) => {
      // An address without an account gets the same answer, and no code.
      if (findAccount(state, email)) {
        const code = newCode()
        // One code is kept for an email, so a second request replaces the first code.
        state.codes.set(email, code)
        // The answer doesn't carry the code; whoever set up the routes can receive it here.
        onCode?.(email, code)
      }
      return { ok: true }
    },
  )

  server.post<Body<Reset>>('/api/v2/auth/reset_password/email/verify_otp', async ({ body }) => {
    // The code stays in place, because reset checks it once more.
    checkCode(body)
    return { ok: true }
  })

  server.post<Body<Reset>>('/api/v2/auth/reset_password/email/reset', async ({ body }) => {
    checkCode(body)
    const account = findAccount(state, body.email)!
    // Dropping the code makes it good for one reset.
    state.codes.delete(body.email)
    renewPassword(account, body.password)
    return signInAnswer(state, account) satisfies AnswerTo<typeof setNewPasswordRequest>
  })

  server.post<Body<{ password: string }>>('/api/v2/auth/change-password', async (request) => {
    // The account comes from the token and not from the body, which holds the new password alone.
    const email = checkToken(state, request.headers.authorization, 'access')
    const account = findAccount(state, email)!
    renewPassword(account, request.body.password)
    return signInAnswer(state, account) satisfies AnswerTo<typeof setUpdatePasswordRequest>
  })
}
