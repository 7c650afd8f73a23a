import type { FastifyInstance } from 'fastify'

import type {
  setNewPasswordRequest,
  setUpdatePasswordRequest,
} from '@/accounts/passwordReset/requests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { Refusal } from '@backend/core/refusal'
import { findAccount } from '@backend/core/state'
import type { Account, State } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import type { SendCode } from './codes'
import { signInAnswer } from './signInAnswer'

type Body<Fields> = { Body: Fields }
type Reset = { email: string; otpCode: string; password: string }

const NEVER = '2099-01-01T00:00:00Z'

function renewPassword(account: Account, password: string) {
  account.password = password
  account.passwordExpireDate = NEVER
}

export function addPasswordRoutes(server: FastifyInstance, state: State, sendCode: SendCode) {
  const checkCode = ({ email, otpCode }: Pick<Reset, 'email' | 'otpCode'>) => {
    const account = findAccount(state, email)
    if (!account || state.codes.get(account.id) !== otpCode)
      throw new Refusal(400, { msg: 'Wrong code' })
    return account
  }

  server.post<Body<{ email: string }>>(
    '/api/v2/auth/reset_password/email/send_otp',
    async ({ body: { email } }) => {
      // An address without an account gets the same answer, and no code.
      const account = findAccount(state, email)
      if (account) sendCode(account)
      return { ok: true }
    },
  )

  server.post<Body<Reset>>('/api/v2/auth/reset_password/email/verify_otp', async ({ body }) => {
    checkCode(body)
    return { ok: true }
  })

  server.post<Body<Reset>>('/api/v2/auth/reset_password/email/reset', async ({ body }) => {
    const account = checkCode(body)
    state.codes.delete(account.id)
    renewPassword(account, body.password)
    return signInAnswer(state, account) satisfies AnswerTo<typeof setNewPasswordRequest>
  })

  server.post<Body<{ password: string }>>('/api/v2/auth/change-password', async (request) => {
    const account = accountOf(state, request)
    renewPassword(account, request.body.password)
    return signInAnswer(state, account) satisfies AnswerTo<typeof setUpdatePasswordRequest>
  })
}
