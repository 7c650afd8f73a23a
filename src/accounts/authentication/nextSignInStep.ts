import { hasPassed } from '@/core/time/instants'
import type { SignInResponse } from './types'

export type SignInStep =
  'updatePassword' | 'enterMobileNumber' | 'reverifyByPhone' | 'reverifyByEmail' | 'stay'

type Session = { isAuthenticated: boolean; hasAlreadyVerifiedViaOtp: boolean; now: Date }

/** Where a right password leads: every sign-in passes a one-time code before the app opens. */
export function nextSignInStep({ user }: SignInResponse, session: Session): SignInStep {
  // The steps of the way in are there for signed-out users only.
  if (session.isAuthenticated) return 'stay'
  const isPhoneVerified = user?.phoneNumberVerified === true
  const expiry = user?.passwordExpireDate
  if (expiry && hasPassed(expiry, session.now)) return 'updatePassword'
  if (!isPhoneVerified && !session.hasAlreadyVerifiedViaOtp) return 'enterMobileNumber'
  return isPhoneVerified ? 'reverifyByPhone' : 'reverifyByEmail'
}
