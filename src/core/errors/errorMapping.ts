import { rulesOf } from '../requests/defineRequest'
import { steeringOf } from '../requests/steering'
import { NOT_ENOUGH_SEGMENTS } from '../requests/types'
import * as messages from './messages'

export const TIMEOUT_STATUS_FE = 900

const TOO_MANY_LOGINS = 'Too many failed login attempts'

type Failure = {
  type: string
  status?: number | string
  message?: string
  textInDoubt?: string
  payload?: unknown
}

export const isFailedAction = (type: string) => type.includes('_FAILED')

export function shouldHandleError(failure: Failure) {
  if (failure.message === NOT_ENOUGH_SEGMENTS || Number(failure.status) === 503) return false
  if (steeringOf(failure).failsQuietly) return false
  const { failureText, failureTexts } = rulesOf(failure)
  return ![failureText, failureTexts?.[Number(failure.status)]].includes('shownByScreen')
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined)

/** What the user is told: a translation key, or the backend's own text. */
export function getErrorTextFromMapping(failure: Failure): string {
  const { status, message, textInDoubt } = failure
  const { failureText = textInDoubt, failureTexts } = rulesOf(failure)
  if (failureText) return failureText
  if (message === messages.SYSTEM_NETWORK_ERROR_MESSAGE) {
    return messages.GENERAL_NETWORK_ERROR_MESSAGE
  }
  if (message === TOO_MANY_LOGINS) return 'app.login.signIn.errors.tooManyAttempts'
  if (steeringOf(failure).manualBiometryCheck)
    return messages.GENERAL_BIOMETRIC_UNLOCK_FAILED_MESSAGE
  if (status === 401) return messages.GENERAL_SESSION_EXPIRATION_MESSAGE
  if (status === 429) return messages.GENERAL_TOO_MANY_ATTEMPTS_MESSAGE
  if (status === TIMEOUT_STATUS_FE) return messages.REQUEST_TIME_OUT_MESSAGE
  return failureTexts?.[Number(status)] ?? textOf(message) ?? messages.GENERAL_ERROR_MESSAGE
}
