import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { requestEndedWithoutAnswer } from '../../core/requests/actions'
import { resetPasswordData, setHasAlreadyVerifiedViaOtp, setResetPasswordData } from './actions'
import { codeSendingRequests, codeVerifyingRequests, oneTimeCodeRequests } from './codeRequests'
import type { LoginState } from './types'

const NO_ERROR = 0
const WRONG_CODE = 400

const initialState: LoginState = {
  resetPassword: { email: '', resetCode: '' },
  OTPCode: { hasAlreadyVerifiedViaOtp: false, OTPErrors: { status: NO_ERROR } },
  isCodeUnderWay: false,
}

const isCodeRequest = isAnyOf(...oneTimeCodeRequests)

const isCodeSent = isAnyOf(...codeSendingRequests.map(({ succeeded }) => succeeded))
const isSendingFailed = isAnyOf(...codeSendingRequests.map(({ failed }) => failed))
const isCodeVerified = isAnyOf(...codeVerifyingRequests.map(({ succeeded }) => succeeded))
const isVerifyingFailed = isAnyOf(...codeVerifyingRequests.map(({ failed }) => failed))
const isAnswered = isAnyOf(isCodeSent, isSendingFailed, isCodeVerified, isVerifyingFailed)
const isGivenUp = (action: unknown): action is ReturnType<typeof requestEndedWithoutAnswer> =>
  requestEndedWithoutAnswer.match(action) && isCodeRequest(action.payload)

export const loginReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(resetPasswordData, (state) => {
      state.resetPassword = initialState.resetPassword
    })
    .addCase(setResetPasswordData, (state, { payload }) => {
      state.resetPassword[payload.fieldName] = payload.fieldValue
    })
    .addCase(setHasAlreadyVerifiedViaOtp, (state) => {
      state.OTPCode.hasAlreadyVerifiedViaOtp = true
    })
    .addMatcher(isAnyOf(isCodeSent, isCodeVerified), (state) => {
      state.OTPCode.OTPErrors.status = NO_ERROR
    })
    .addMatcher(isSendingFailed, (state, { status = NO_ERROR }) => {
      state.OTPCode.OTPErrors.status = status
    })
    .addMatcher(isVerifyingFailed, (state, { status }) => {
      state.OTPCode.OTPErrors.status = status === WRONG_CODE ? WRONG_CODE : NO_ERROR
    })
    .addMatcher(isCodeRequest, (state) => {
      state.isCodeUnderWay = true
    })
    .addMatcher(isAnyOf(isAnswered, isGivenUp), (state) => {
      state.isCodeUnderWay = false
    }),
)
