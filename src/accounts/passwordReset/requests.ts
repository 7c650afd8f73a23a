import { GENERAL_INPUT_ERROR_MESSAGE } from '@/core/errors/messages'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { aSignIn } from '../authentication/tokenAnswer'
import type { SignInResponse } from '../authentication/types'

type CodeRequest = {
  email: string
  /** The user asked again from the code screen, and stays there. */
  isResend?: boolean
}

export const resetPasswordRequest = defineRequest<CodeRequest, object>(
  'RESET_PASSWORD_REQUEST',
  ({ email }) => ({
    method: 'post',
    url: api`api/v2/auth/reset_password/email/send_otp`,
    data: { email },
  }),
  { failureTexts: { 422: GENERAL_INPUT_ERROR_MESSAGE } },
)

export const verifyCodeRequest = defineRequest<{ resetCode: string; email: string }, object>(
  'VERIFY_CODE_REQUEST',
  ({ resetCode, email }) => ({
    method: 'post',
    url: api`api/v2/auth/reset_password/email/verify_otp`,
    data: { otpCode: resetCode, email },
  }),
)

const MAY_BE_CHANGED = 'app.login.newPassword.mayBeChanged'

export type NewPassword = { password: string; confirmPassword: string }

export const setNewPasswordRequest = defineRequest<
  NewPassword & { email: string; resetCode: string },
  SignInResponse
>(
  'SET_NEW_PASSWORD_REQUEST',
  ({ email, resetCode, password, confirmPassword }) => ({
    method: 'post',
    url: api`api/v2/auth/reset_password/email/reset`,
    data: { email, otpCode: resetCode, password, confirmPassword },
  }),
  {
    reads: aSignIn,
    textInDoubt: MAY_BE_CHANGED,
    // The code was right a moment ago, but serves once: it may have set the password already.
    failureTexts: { 400: MAY_BE_CHANGED },
  },
)

export const setUpdatePasswordRequest = defineRequest<
  NewPassword & { email: string },
  SignInResponse
>(
  'SET_UPDATE_PASSWORD_REQUEST',
  ({ password, confirmPassword }) => ({
    method: 'post',
    url: api`api/v2/auth/change-password`,
    data: { password, confirmPassword },
  }),
  { reads: aSignIn, isWaitedFor: true, textInDoubt: MAY_BE_CHANGED },
)
