import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { isEndOf, isStartOf } from '@/core/requests/runs'
import { resetPasswordRequest, verifyCodeRequest } from '../passwordReset/requests'
import { signupRequest } from '../signUp/requests'
import { resetUserDetails } from '../user/actions'
import {
  resetPasswordData,
  setHasAlreadyVerifiedViaOtp,
  setLastUser,
  setResetPasswordData,
} from './actions'
import { codeSendingRequests, codeVerifyingRequests, reachAccountRequest } from './codeRequests'
import { signinRequest } from './requests'
import type { LoginState } from './types'

const NO_ERROR = 0
const WRONG_CODE = 400

const initialState: LoginState = {
  lastUser: null,
  signInChanges: 0,
  resetPassword: { email: '', resetCode: '' },
  OTPCode: { hasAlreadyVerifiedViaOtp: false, OTPErrors: { status: NO_ERROR } },
  isCodeBeingSent: false,
  isCodeBeingChecked: false,
  isCodeAccepted: false,
}

const anyCodeSending = [...codeSendingRequests, resetPasswordRequest]
const anyCodeVerifying = [...codeVerifyingRequests, verifyCodeRequest, reachAccountRequest]

const isSignInChanged = isAnyOf(signinRequest.succeeded, signupRequest.succeeded, resetUserDetails)
const isCodeSent = isAnyOf(...codeSendingRequests.map(({ succeeded }) => succeeded))
const isSendingFailed = isAnyOf(...codeSendingRequests.map(({ failed }) => failed))
const isCodeVerified = isAnyOf(...codeVerifyingRequests.map(({ succeeded }) => succeeded))
const isVerifyingFailed = isAnyOf(...codeVerifyingRequests.map(({ failed }) => failed))

export const loginReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setLastUser, (state, { payload }) => {
      state.lastUser = payload
    })
    .addCase(resetPasswordData, (state) => {
      state.resetPassword = initialState.resetPassword
    })
    .addCase(setResetPasswordData, (state, { payload }) => {
      state.resetPassword[payload.fieldName] = payload.fieldValue
    })
    .addCase(setHasAlreadyVerifiedViaOtp, (state) => {
      state.OTPCode.hasAlreadyVerifiedViaOtp = true
    })
    .addMatcher(isSignInChanged, (state) => {
      state.signInChanges += 1
      state.isCodeAccepted = false
    })
    .addMatcher(isCodeVerified, (state) => {
      state.isCodeAccepted = true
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
    .addMatcher(isStartOf(anyCodeSending), (state) => {
      state.isCodeBeingSent = true
      state.isCodeAccepted = false
    })
    .addMatcher(isEndOf(anyCodeSending), (state) => {
      state.isCodeBeingSent = false
    })
    .addMatcher(isStartOf(anyCodeVerifying), (state) => {
      state.isCodeBeingChecked = true
    })
    .addMatcher(isEndOf(anyCodeVerifying), (state) => {
      state.isCodeBeingChecked = false
    }),
)
