import {
  sendOtpCodeOnSignInRequest,
  sendOtpCodeViaEmailOnSignInRequest,
  verifyOtpCodeOnSignInRequest,
  verifyOtpCodeViaEmailOnSignInRequest,
} from './requests'

/** How a one-time code travels, and what is known of the user's number. */
export type CodeVariant = {
  OTPViaEmail: boolean
  phoneNumber: string
  phoneNumberVerified: boolean
}

export function confirmCode(OTPCode: string, variant: CodeVariant) {
  if (variant.OTPViaEmail) return verifyOtpCodeViaEmailOnSignInRequest({ OTPCode })
  const phoneNumber = variant.phoneNumberVerified ? false : variant.phoneNumber
  return verifyOtpCodeOnSignInRequest({ OTPCode, phoneNumber })
}

export function resendCode({ OTPViaEmail, phoneNumber }: CodeVariant) {
  return OTPViaEmail
    ? sendOtpCodeViaEmailOnSignInRequest({ resend: true })
    : sendOtpCodeOnSignInRequest({ phoneNumber, resend: true })
}
