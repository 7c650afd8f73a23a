import type { FastifyInstance } from 'fastify'

import type { verifyOtpCodeOnSignInRequest } from '@/accounts/authentication/codeRequests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import type { State } from '@backend/core/state'
import { accountOf, issueTokens } from '@backend/core/tokens'
import type { SendCode } from './codes'
import { demandCode } from './codes'

type CodeSent = { Body: { phoneNumber?: string } }
type CodeTyped = { Body: { phoneNumber?: string; otpCode: string } }

// At the sign-up a code confirms the phone number; later it goes to that number, or to the e-mail
// address.
const paths = ['phone_number', 'signin/phone_number', 'signin/email']

/** The one-time codes that end every sign-up and every sign-in. */
export function addCodeRoutes(server: FastifyInstance, state: State, sendCode: SendCode) {
  for (const path of paths) {
    server.post<CodeSent>(`/api/v2/auth/${path}/send_otp`, async ({ headers }) => {
      const account = accountOf(state, { headers })
      sendCode(account)
      return { ok: true }
    })

    server.post<CodeTyped>(`/api/v2/auth/${path}/verify_otp`, async ({ headers, body }) => {
      const account = accountOf(state, { headers })
      demandCode(state, account, body.otpCode)
      state.codes.delete(account.id)
      if (body.phoneNumber) {
        account.phoneNumberVerified = true
        account.record.phoneNumber = body.phoneNumber
      }
      return issueTokens(state, account) satisfies AnswerTo<typeof verifyOtpCodeOnSignInRequest>
    })
  }
}
