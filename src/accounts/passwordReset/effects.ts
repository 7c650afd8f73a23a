import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { createInfoAction } from '@/core/errors/actions'
import { POPUP_TYPES } from '@/core/errors/popupTypes'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { PlainRoute } from '@/core/navigation/types'
import { ShowToast } from '@/ui/toast/showToast'
import { resetPasswordData, setResetPasswordData } from '../authentication/actions'
import { signinSuccess } from '../authentication/signInEffects'
import { isSameAddress } from '../user/keptEmail'
import { getIsAuthenticated, getUserEmail } from '../user/selectors'
import {
  resetPasswordRequest,
  setNewPasswordRequest,
  setUpdatePasswordRequest,
  verifyCodeRequest,
} from './requests'

type CodeAnswered = { payload: { email: string; isResend?: boolean } }
type PasswordSet = ActionOf<typeof setNewPasswordRequest.succeeded>
type PasswordUpdated = ActionOf<typeof setUpdatePasswordRequest.succeeded>

const confirmChange = () =>
  ShowToast(POPUP_TYPES.SUCCESS_CUSTOM, 'app.login.resetPassword.changedSuccessfully')

const keepEmail = (email: string) =>
  put(setResetPasswordData({ fieldName: 'email', fieldValue: email }))

/** Whoever has left the step before the answer is busy elsewhere. */
function leadFrom(step: PlainRoute, next: PlainRoute) {
  if (globalIsAt(step)) globalNavigate(next)
}

function* resetPasswordSuccess({ payload: { email, isResend } }: CodeAnswered): Steps {
  if (isResend) return yield* put(createInfoAction('app.login.resetPassword.newCodeSent'))
  yield* keepEmail(email)
  leadFrom(Route.ResetPassword, Route.CheckEmail)
  leadFrom(Route.SettingsResetPasswordEnterEmail, Route.SettingsResetPasswordVerifyResetCode)
}

function* resetPasswordFailed({ payload }: CodeAnswered): Steps {
  yield* keepEmail(payload.email)
}

function* verifyCodeSuccess({ payload }: ActionOf<typeof verifyCodeRequest.succeeded>): Steps {
  yield* put(setResetPasswordData({ fieldName: 'resetCode', fieldValue: payload.resetCode }))
  leadFrom(Route.VerifyResetCode, Route.EnterNewPassword)
  leadFrom(Route.SettingsResetPasswordVerifyResetCode, Route.SettingsResetPasswordEnterNewPassword)
}

function* finishResetInSettings(action: PasswordSet): Steps {
  // Any address can be typed there, and another account's tokens must not enter this session.
  const isOwnAccount = isSameAddress(action.payload.email, yield* select(getUserEmail))
  if (isOwnAccount) yield* signinSuccess(action)
  confirmChange()
  leadFrom(Route.SettingsResetPasswordEnterNewPassword, Route.SettingsPersonalDetailsSecurity)
}

function* setNewPasswordSuccess(action: PasswordSet): Steps {
  yield* put(resetPasswordData())
  if (yield* select(getIsAuthenticated)) return yield* finishResetInSettings(action)
  globalNavigate(Route.SignIn)
}

/** An expired password was replaced: the sign-in goes on where it stopped. */
function* setUpdatePasswordSuccess(action: PasswordUpdated): Steps {
  const wasAuthenticated = yield* select(getIsAuthenticated)
  yield* signinSuccess(action)
  confirmChange()
  if (wasAuthenticated) globalNavigate(StackNavigatorRoute.BottomTabs)
}

export function* passwordResetSaga(): Steps {
  yield* onEvery(resetPasswordRequest.succeeded, resetPasswordSuccess)
  yield* onEvery(resetPasswordRequest.failed, resetPasswordFailed)
  yield* onEvery(verifyCodeRequest.succeeded, verifyCodeSuccess)
  yield* onEvery(setNewPasswordRequest.succeeded, setNewPasswordSuccess)
  yield* onEvery(setUpdatePasswordRequest.succeeded, setUpdatePasswordSuccess)
}
