import { defineRequest } from '@/core/requests/defineRequest'
import type { RequestDescriptor } from '@/core/requests/types'
import { api } from '@/core/requests/url'
import { tokenAnswer } from './tokenAnswer'
import type { Tokens } from './types'

type CodeSending = {
  /** The user asked again from the code screen, and stays there. */
  resend?: boolean
}
type CodeVerifying = { OTPCode: string }

type ToNewNumber = CodeSending & { phoneNumber: string }
type FromNewNumber = CodeVerifying & { phoneNumber: string }

/** Without a number the one on file is meant. */
type ToKnownNumber = CodeSending & { phoneNumber: string | false }
type FromKnownNumber = CodeVerifying & { phoneNumber: string | false }

const numberIfGiven = (phoneNumber: string | false) => (phoneNumber ? { phoneNumber } : {})

export const sendOtpCodeOnSignupRequest = defineRequest<ToNewNumber, object>(
  'SEND_OTP_CODE_ON_SIGNUP_REQUEST',
  ({ phoneNumber }) => ({
    method: 'post',
    url: api`api/v2/auth/phone_number/send_otp`,
    data: { phoneNumber },
  }),
)

export const verifyOtpCodeOnSignupRequest = defineRequest<FromNewNumber, Tokens>(
  'VERIFY_OTP_CODE_ON_SIGNUP_REQUEST',
  ({ OTPCode, phoneNumber }) => ({
    method: 'post',
    url: api`api/v2/auth/phone_number/verify_otp`,
    data: { otpCode: OTPCode, phoneNumber },
  }),
  { ...tokenAnswer, failureTexts: { 400: 'shownByScreen' } },
)

export const sendOtpCodeOnSignInRequest = defineRequest<ToKnownNumber, object>(
  'SEND_OTP_CODE_ON_SIGN_IN_REQUEST',
  ({ phoneNumber }) => ({
    method: 'post',
    url: api`api/v2/auth/signin/phone_number/send_otp`,
    data: numberIfGiven(phoneNumber),
  }),
)

export const verifyOtpCodeOnSignInRequest = defineRequest<FromKnownNumber, Tokens>(
  'VERIFY_OTP_CODE_ON_SIGN_IN_REQUEST',
  ({ OTPCode, phoneNumber }) => ({
    method: 'post',
    url: api`api/v2/auth/signin/phone_number/verify_otp`,
    data: { otpCode: OTPCode, ...numberIfGiven(phoneNumber) },
  }),
  { ...tokenAnswer, failureTexts: { 400: 'shownByScreen' } },
)

// By e-mail, sign-up and sign-in use the same addresses: the access token tells who asks.
const sendByEmail = (): RequestDescriptor => ({
  method: 'post',
  url: api`api/v2/auth/signin/email/send_otp`,
  data: {},
})
const verifyFromEmail = ({ OTPCode }: CodeVerifying): RequestDescriptor => ({
  method: 'post',
  url: api`api/v2/auth/signin/email/verify_otp`,
  data: { otpCode: OTPCode },
})

export const sendOtpCodeViaEmailOnSignupRequest = defineRequest<CodeSending, object>(
  'SEND_OTP_CODE_VIA_EMAIL_ON_SIGNUP_REQUEST',
  sendByEmail,
)
export const verifyOtpCodeViaEmailOnSignupRequest = defineRequest<CodeVerifying, Tokens>(
  'VERIFY_OTP_CODE_VIA_EMAIL_ON_SIGNUP_REQUEST',
  verifyFromEmail,
  { ...tokenAnswer, failureTexts: { 400: 'shownByScreen' } },
)
export const sendOtpCodeViaEmailOnSignInRequest = defineRequest<CodeSending, object>(
  'SEND_OTP_CODE_VIA_EMAIL_ON_SIGN_IN_REQUEST',
  sendByEmail,
)
export const verifyOtpCodeViaEmailOnSignInRequest = defineRequest<CodeVerifying, Tokens>(
  'VERIFY_OTP_CODE_VIA_EMAIL_ON_SIGN_IN_REQUEST',
  verifyFromEmail,
  tokenAnswer,
)

/**
 * Follows a verified code, which is used up by then. The session opens only once the account is given:
 * what was typed on the way in stays until then, and this alone is tried again.
 */
export const reachAccountRequest = defineRequest<{ isSignUpFlow: boolean }, object>(
  'REACH_ACCOUNT_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current` }),
)

export const codeSendingRequests = [
  sendOtpCodeOnSignupRequest,
  sendOtpCodeViaEmailOnSignupRequest,
  sendOtpCodeOnSignInRequest,
  sendOtpCodeViaEmailOnSignInRequest,
] as const

export const codeVerifyingRequests = [
  verifyOtpCodeOnSignupRequest,
  verifyOtpCodeViaEmailOnSignupRequest,
  verifyOtpCodeOnSignInRequest,
  verifyOtpCodeViaEmailOnSignInRequest,
] as const

export const oneTimeCodeRequests = [...codeSendingRequests, ...codeVerifyingRequests] as const
