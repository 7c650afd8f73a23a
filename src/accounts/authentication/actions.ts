import { createAction } from '@reduxjs/toolkit'

import type { PhoneUser, ResetPasswordData } from './types'

/** The one sign-out of the whole app; the slices of the user reset themselves on it. */
export const logUserOut = createAction('LOG_USER_OUT')

/** A sign-out by the user's own wish; `logUserOut` follows. Every other sign-out is forced. */
export const userAskedToSignOut = createAction('USER_ASKED_TO_SIGN_OUT')

/** Somebody other than the phone's last user has signed in: what outlives a sign-out resets on it. */
export const anotherUserSignedIn = createAction('ANOTHER_USER_SIGNED_IN')
/** Whose phone it is from now on, until somebody else signs in. */
export const setLastUser = createAction<PhoneUser>('SET_LAST_USER')

export const resetPasswordData = createAction('RESET_PASSWORD_DATA')
export const setResetPasswordData = createAction<{
  fieldName: keyof ResetPasswordData
  fieldValue: string
}>('SET_RESET_PASSWORD_DATA')

export const setHasAlreadyVerifiedViaOtp = createAction('SET_HAS_ALREADY_VERIFIED_VIA_OTP')
