import { defineRequest } from '../../core/requests/defineRequest'
import { api } from '../../core/requests/url'
import type { SignInResponse, Tokens } from './types'

type Credentials = { email: string; password: string }

export const signinRequest = defineRequest<Credentials, SignInResponse>(
  'SIGNIN_REQUEST',
  ({ email, password }) => ({
    method: 'post',
    url: api`api/v2/auth/login`,
    data: { email, password },
  }),
)

export const logUserOutRequest = defineRequest<{ email: string }, object>(
  'LOG_USER_OUT_REQUEST',
  () => ({ method: 'post', url: api`api/v1/auth/logout` }),
)

type CodeSending = {
  /** The user asked again from the code screen, and stays there. */
  resend?: boolean
}

/** Without a number the code goes to the one on file. */
type SentByPhone = CodeSending & { phoneNumber: string | false }
type VerifiedByPhone = { OTPCode: string; phoneNumber: string | false }

const numberIfGiven = (phoneNumber: string | false) => (phoneNumber ? { phoneNumber } : {})

export const sendOtpCodeOnSignInRequest = defineRequest<SentByPhone, object>(
  'SEND_OTP_CODE_ON_SIGN_IN_REQUEST',
  ({ phoneNumber }) => ({
    method: 'post',
    url: api`api/v2/auth/signin/phone_number/send_otp`,
    data: numberIfGiven(phoneNumber),
  }),
)

export const verifyOtpCodeOnSignInRequest = defineRequest<VerifiedByPhone, Tokens>(
  'VERIFY_OTP_CODE_ON_SIGN_IN_REQUEST',
  ({ OTPCode, phoneNumber }) => ({
    method: 'post',
    url: api`api/v2/auth/signin/phone_number/verify_otp`,
    data: { otpCode: OTPCode, ...numberIfGiven(phoneNumber) },
  }),
)

export const sendOtpCodeViaEmailOnSignInRequest = defineRequest<CodeSending, object>(
  'SEND_OTP_CODE_VIA_EMAIL_ON_SIGN_IN_REQUEST',
  () => ({ method: 'post', url: api`api/v2/auth/signin/email/send_otp`, data: {} }),
)

export const verifyOtpCodeViaEmailOnSignInRequest = defineRequest<{ OTPCode: string }, Tokens>(
  'VERIFY_OTP_CODE_VIA_EMAIL_ON_SIGN_IN_REQUEST',
  ({ OTPCode }) => ({
    method: 'post',
    url: api`api/v2/auth/signin/email/verify_otp`,
    data: { otpCode: OTPCode },
  }),
)

export const codeSendingRequests = [
  sendOtpCodeOnSignInRequest,
  sendOtpCodeViaEmailOnSignInRequest,
] as const

export const codeVerifyingRequests = [
  verifyOtpCodeOnSignInRequest,
  verifyOtpCodeViaEmailOnSignInRequest,
] as const

export const oneTimeCodeRequests = [...codeSendingRequests, ...codeVerifyingRequests] as const
