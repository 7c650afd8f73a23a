import {
  sendOtpCodeOnSignInRequest,
  verifyOtpCodeOnSignInRequest,
} from '@/accounts/authentication/codeRequests'
import { signinRequest } from '@/accounts/authentication/requests'
import type { Control } from '@e2e/support/Control'
import type { Phone } from './phone'

export type Credentials = { email: string; password: string }

export async function signIn(phone: Phone, control: Control, { email, password }: Credentials) {
  await phone.does(signinRequest({ email, password }))
  await phone.does(sendOtpCodeOnSignInRequest({ phoneNumber: false }))
  const OTPCode = await control.code(email)
  await phone.does(verifyOtpCodeOnSignInRequest({ OTPCode, phoneNumber: false }))
}
