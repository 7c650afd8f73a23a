/*
 * Registers a sending and a verifying route for each of three roads, which makes six routes with
 * the same two handlers. Both find the email through the access token and share `state.codes`,
 * which keeps one code for each email. Sending must come first, and a code that matches earns new
 * tokens.
 */
import type { FastifyInstance } from 'fastify'

import type { verifyOtpCodeOnSignInRequest } from '../src/accounts/authentication/codeRequests'
import type { AnswerTo } from '../src/core/requests/defineRequest'
import { newCode } from './codes'
import { Refusal } from './refusal'
import { findAccount } from './state'
import type { State } from './state'
import { checkToken, issueTokens } from './tokens'

type CodeSent = { Body: { phoneNumber?: string } }
type CodeTyped = { Body: { phoneNumber?: string; otpCode: string } }

// A new account confirms its number; later a code goes to the number or to the address on file.
const roads = ['phone_number', 'signin/phone_number', 'signin/email']

/** The one-time codes that end every sign-up and every sign-in. */
export function addCodeRoutes(
  server: FastifyInstance,
  state: State,
  onCode?: (email: string, code: string) => void,
) {
  for (const road of roads) {
    server.post<CodeSent>(`/api/v2/auth/${road}/send_otp`, async ({ headers }) => {
      const email = checkToken(state, headers.authorization, 'access')
      const code = newCode()
      // Overwrites an earlier code, so the latest one counts. The road is not part of the key, so
      // a code sent on one road is accepted on another.
      state.codes.set(email, code)
      onCode?.(email, code)
      return { ok: true }
    })

    server.post<CodeTyped>(`/api/v2/auth/${road}/verify_otp`, async ({ headers, body }) => {
      const email = checkToken(state, headers.authorization, 'access')
      if (state.codes.get(email) !== body.otpCode) throw new Refusal(400, { msg: 'Wrong code' })
      // A code works once. A wrong one has thrown above and leaves the stored code in place for
      // another try.
      state.codes.delete(email)
      // A number in the body is what marks the account's phone as verified; without it the account
      // stays as it was.
      if (body.phoneNumber) {
        const account = findAccount(state, email)!
        account.phoneNumberVerified = true
        account.record.phoneNumber = body.phoneNumber
      }
      return issueTokens(state, email) satisfies AnswerTo<typeof verifyOtpCodeOnSignInRequest>
    })
  }
}
