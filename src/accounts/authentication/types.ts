import type { Instant } from '@/core/time/instants'

export type ResetPasswordData = { email: string; resetCode: string }

export type PhoneUser = { id: string | number | null; email: string }

export type LoginState = {
  /** Who signed in last on this phone. It outlives a sign-out. */
  lastUser: PhoneUser | null
  /** How often a sign-in has begun or ended since the app started. */
  signInChanges: number
  /** What the steps of one password reset hand on to each other. */
  resetPassword: ResetPasswordData
  OTPCode: {
    /** A one-time code was verified on this installation, whoever the user was. */
    hasAlreadyVerifiedViaOtp: boolean
    /** The status of the last failed one-time-code request, or 0. */
    OTPErrors: { status: number | string }
  }
  /** The backend has not answered yet whether it sent a code, or whether a code is right. */
  isCodeBeingSent: boolean
  isCodeBeingChecked: boolean
  /** The code of this sign-in was right, and can't be used again. */
  isCodeAccepted: boolean
}

export type WithLogin = { login: LoginState }

export type SignInResponse = {
  accessToken?: string
  refreshToken?: string
  userId?: string | number
  user?: {
    email: string
    phoneNumber?: string
    phoneNumberVerified?: boolean
    passwordExpireDate?: Instant
  }
}

export type Tokens = { accessToken?: string; refreshToken?: string }
