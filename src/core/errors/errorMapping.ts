import {
  verifyOtpCodeOnSignInRequest,
  verifyOtpCodeOnSignupRequest,
  verifyOtpCodeViaEmailOnSignupRequest,
} from '@/accounts/authentication/codeRequests'
import { signinRequest } from '@/accounts/authentication/requests'
import { resetPasswordRequest } from '@/accounts/passwordReset/requests'
import { signupRequest } from '@/accounts/signUp/requests'
import { getUserAccessTokenRequest } from '@/accounts/user/requests'
import { getSingleArticleRequest } from '@/content/articles/requests'
import type { TranslationKey } from '@/i18n/types'
import { checkOnboardingCodeRequest } from '@/programmes/requests'
import {
  addMedicationRequest,
  editAppointmentRequest,
  editMedicationRequest,
  submitAddAppointmentRequest,
} from '@/schedule/carePlan/requests'
import { NOT_ENOUGH_SEGMENTS } from '../requests/tokenRoads'
import * as messages from './messages'

export const TIMEOUT_STATUS_FE = 900
/** The status of failures that screens raise themselves for input that they refuse. */
export const FRONT_END_ERROR_STATUS = 999

const TOO_MANY_LOGINS = 'Too many failed login attempts'

type Failure = {
  type: string
  status?: number | string
  message?: string
  payload?: unknown
}

const inputError = { 422: messages.GENERAL_INPUT_ERROR_MESSAGE } as const

const ERROR_STATUS_MAP: Record<string, Record<number, TranslationKey>> = {
  [signinRequest.failed.type]: {
    403: 'app.login.signIn.errors.incorrectEmailOrPassword',
    ...inputError,
  },
  [signupRequest.failed.type]: { 400: 'app.login.signUp.errors.userAlreadyExists', ...inputError },
  [resetPasswordRequest.failed.type]: inputError,
  [editMedicationRequest.failed.type]: inputError,
  [editAppointmentRequest.failed.type]: inputError,
  [addMedicationRequest.failed.type]: inputError,
  [submitAddAppointmentRequest.failed.type]: inputError,
  [getUserAccessTokenRequest.failed.type]: { 401: messages.GENERAL_SESSION_EXPIRATION_MESSAGE },
  [getSingleArticleRequest.failed.type]: { 404: 'app.articles.single.errors.notFound' },
}

// Their screens show these answers beside the field.
const SHOWN_BY_THEIR_SCREENS: Record<string, (number | string)[]> = {
  [checkOnboardingCodeRequest.failed.type]: [400, 429],
  [verifyOtpCodeOnSignupRequest.failed.type]: [400],
  [verifyOtpCodeOnSignInRequest.failed.type]: [400],
  [verifyOtpCodeViaEmailOnSignupRequest.failed.type]: [400],
}

export const isFailedAction = (type: string) => type.includes('_FAILED')

export function shouldHandleError({ type, message, status }: Failure) {
  if (message === NOT_ENOUGH_SEGMENTS || Number(status) === 503) return false
  return status === undefined || !SHOWN_BY_THEIR_SCREENS[type]?.includes(status)
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined)

/** The translation key, or the finished text, that tells the user of a failure. */
export function getErrorTextFromMapping({ type, status, message, payload }: Failure): string {
  const sent = (payload ?? {}) as { manualBiometryCheck?: boolean; message?: unknown }
  if (message === messages.SYSTEM_NETWORK_ERROR_MESSAGE) {
    return messages.GENERAL_NETWORK_ERROR_MESSAGE
  }
  if (message === TOO_MANY_LOGINS) return `${TOO_MANY_LOGINS}. Try to reset your password.`
  if (sent.manualBiometryCheck) return messages.GENERAL_BIOMETRIC_UNLOCK_FAILED_MESSAGE
  if (status === 401) return messages.GENERAL_SESSION_EXPIRATION_MESSAGE
  if (status === 429) return messages.GENERAL_TOO_MANY_ATTEMPTS_MESSAGE
  if (status === TIMEOUT_STATUS_FE) return messages.REQUEST_TIME_OUT_MESSAGE
  return (
    ERROR_STATUS_MAP[type]?.[Number(status)] ??
    textOf(message) ??
    textOf(sent.message) ??
    messages.GENERAL_ERROR_MESSAGE
  )
}
