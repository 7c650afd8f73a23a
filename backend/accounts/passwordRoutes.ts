import type { FastifyInstance } from 'fastify'

import type {
  setNewPasswordRequest,
  setUpdatePasswordRequest,
} from '@/accounts/passwordReset/requests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import type { Body } from '@backend/core/routeTypes'
import { findAccount } from '@backend/core/state'
import type { Account, State } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import type { SendCode } from './codes'
import { demandCode } from './codes'
import { NEVER } from './patients'
import { signInAnswer } from './signInAnswer'

type Reset = { email: string; otpCode: string; password: string }

function renewPassword(account: Account, password: string) {
  account.password = password
  account.passwordExpireDate = NEVER
}

export function addPasswordRoutes(server: FastifyInstance, state: State, sendCode: SendCode) {
  const checkCode = ({ email, otpCode }: Pick<Reset, 'email' | 'otpCode'>) => {
    const account = findAccount(state, email)
    demandCode(state, account, otpCode)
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
