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
  ownText?: string
  payload?: unknown
}

export const isFailedAction = (type: string) => type.includes('_FAILED')

function ownTextOf(failure: Failure) {
  const { failureTexts } = rulesOf(failure)
  return typeof failureTexts === 'string' ? failureTexts : failureTexts?.[Number(failure.status)]
}

export function shouldHandleError(failure: Failure) {
  if (failure.message === NOT_ENOUGH_SEGMENTS || Number(failure.status) === 503) return false
  if (steeringOf(failure).failsQuietly) return false
  return ownTextOf(failure) !== 'shownByScreen'
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined)

/** What the user is told: a translation key, or the backend's own text. */
export function getErrorTextFromMapping(failure: Failure): string {
  const { status, message, ownText } = failure
  if (ownText) return ownText
  if (message === messages.SYSTEM_NETWORK_ERROR_MESSAGE) {
    return messages.GENERAL_NETWORK_ERROR_MESSAGE
  }
  if (message === TOO_MANY_LOGINS) return 'app.login.signIn.errors.tooManyAttempts'
  if (steeringOf(failure).manualBiometryCheck)
    return messages.GENERAL_BIOMETRIC_UNLOCK_FAILED_MESSAGE
  if (status === 401) return messages.GENERAL_SESSION_EXPIRATION_MESSAGE
  if (status === 429) return messages.GENERAL_TOO_MANY_ATTEMPTS_MESSAGE
  if (status === TIMEOUT_STATUS_FE) return messages.REQUEST_TIME_OUT_MESSAGE
  return ownTextOf(failure) ?? textOf(message) ?? messages.GENERAL_ERROR_MESSAGE
}
