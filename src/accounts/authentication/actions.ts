import { createAction } from '@reduxjs/toolkit'

import type { ResetPasswordData } from './types'

/** The one sign-out of the whole app; the slices of the user reset themselves on it. */
export const logUserOut = createAction('LOG_USER_OUT')

export const resetPasswordData = createAction('RESET_PASSWORD_DATA')
export const setResetPasswordData = createAction<{
  fieldName: keyof ResetPasswordData
  fieldValue: string
}>('SET_RESET_PASSWORD_DATA')

export const setHasAlreadyVerifiedViaOtp = createAction('SET_HAS_ALREADY_VERIFIED_VIA_OTP')
