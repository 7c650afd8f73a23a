import { createAction } from '@reduxjs/toolkit'

import type { PhoneUser, ResetPasswordData } from './types'

/** Whose phone it is from now on, until somebody else signs in. */
export const setLastUser = createAction<PhoneUser>('SET_LAST_USER')

export const resetPasswordData = createAction('RESET_PASSWORD_DATA')
export const setResetPasswordData = createAction<{
  fieldName: keyof ResetPasswordData
  fieldValue: string
}>('SET_RESET_PASSWORD_DATA')

export const setHasAlreadyVerifiedViaOtp = createAction('SET_HAS_ALREADY_VERIFIED_VIA_OTP')
