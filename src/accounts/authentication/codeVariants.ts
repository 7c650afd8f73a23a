import {
  sendOtpCodeOnSignInRequest,
  sendOtpCodeOnSignupRequest,
  sendOtpCodeViaEmailOnSignInRequest,
  sendOtpCodeViaEmailOnSignupRequest,
  verifyOtpCodeOnSignInRequest,
  verifyOtpCodeOnSignupRequest,
  verifyOtpCodeViaEmailOnSignInRequest,
  verifyOtpCodeViaEmailOnSignupRequest,
} from './codeRequests'

/**
 * Whether a one-time code ends a sign-up or a sign-in, how it travels, and what is known of the
 * number.
 */
export type CodeVariant = {
  isSignUpFlow: boolean
  OTPViaEmail: boolean
  phoneNumber: string
  phoneNumberVerified: boolean
}

/** Sends a first code to a number that the user gave. */
export const sendCodeToPhone = (phoneNumber: string, isSignUpFlow: boolean) =>
  isSignUpFlow
    ? sendOtpCodeOnSignupRequest({ phoneNumber })
    : sendOtpCodeOnSignInRequest({ phoneNumber })

/** Sends a first code to the user's address. */
export const sendCodeToEmail = (email: string, isSignUpFlow: boolean) =>
  isSignUpFlow
    ? sendOtpCodeViaEmailOnSignupRequest({ email })
    : sendOtpCodeViaEmailOnSignInRequest({ email })

export function resendCode({ isSignUpFlow, OTPViaEmail, phoneNumber }: CodeVariant) {
  const resend = true
  if (isSignUpFlow) {
    return OTPViaEmail
      ? sendOtpCodeViaEmailOnSignupRequest({ resend })
      : sendOtpCodeOnSignupRequest({ phoneNumber, resend })
  }
  return OTPViaEmail
    ? sendOtpCodeViaEmailOnSignInRequest({ resend })
    : sendOtpCodeOnSignInRequest({ phoneNumber, resend })
}

export function confirmCode(OTPCode: string, variant: CodeVariant) {
  const { isSignUpFlow, OTPViaEmail, phoneNumber, phoneNumberVerified } = variant
  if (isSignUpFlow) {
    return OTPViaEmail
      ? verifyOtpCodeViaEmailOnSignupRequest({ OTPCode })
      : verifyOtpCodeOnSignupRequest({ OTPCode, phoneNumber })
  }
  return OTPViaEmail
    ? verifyOtpCodeViaEmailOnSignInRequest({ OTPCode })
    : verifyOtpCodeOnSignInRequest({
        OTPCode,
        phoneNumber: phoneNumberVerified ? false : phoneNumber,
      })
}
