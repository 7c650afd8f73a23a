/*
 * Reads the login state for screens and sagas, each selector asking for no more of the state than
 * it uses. `getCurrentSignIn` also needs the user: 3 changes and id 7 give "3:7", while a null id
 * falls back to the email. Being a string, it can be compared with `===`.
 */
import type { WithUser } from '../user/types'
import type { WithLogin } from './types'

export const getResetPasswordEmail = ({ login }: WithLogin) => login.resetPassword.email
export const getResetPasswordCode = ({ login }: WithLogin) => login.resetPassword.resetCode
export const getHasAlreadyVerifiedViaOtp = ({ login }: WithLogin) =>
  login.OTPCode.hasAlreadyVerifiedViaOtp
export const getOTPErrors = ({ login }: WithLogin) => login.OTPCode.OTPErrors
export const getIsCodeBeingSent = ({ login }: WithLogin) => login.isCodeBeingSent
export const getIsCodeBeingChecked = ({ login }: WithLogin) => login.isCodeBeingChecked
export const getIsCodeAccepted = ({ login }: WithLogin) => login.isCodeAccepted
export const getLastUser = ({ login }: WithLogin) => login.lastUser

/** A mark that changes whenever a sign-in begins, ends or passes to another account. */
export const getCurrentSignIn = ({ login, user }: WithLogin & WithUser) =>
  `${login.signInChanges}:${user.id ?? user.email}`
