import type { Action } from 'redux'

import { identityOf } from '../requests/defineRequest'
import { clearToastNotification } from './actions'
import { getErrorTextFromMapping, isFailedAction, shouldHandleError } from './errorMapping'
import { GENERAL_SESSION_EXPIRATION_MESSAGE } from './messages'
import { POPUP_TYPES } from './popupTypes'
import type { PopupType } from './popupTypes'
import type { ErrorState } from './types'

type Notice = Action<string> & {
  message?: string
  status?: number | string
  payload?: unknown
  popupType?: PopupType
}

const initialState: ErrorState = {}

const isMended = ({ failedRequest }: ErrorState, action: Notice) =>
  !!failedRequest && action.type.endsWith('_SUCCESS') && identityOf(action) === failedRequest

/** Keeps the message that the toast shows: that of the last failure, or of an information. */
export function errorReducer(state: ErrorState = initialState, action: Notice): ErrorState {
  const { type, status, message, popupType } = action
  if (popupType) return { message, popupType }
  if (isFailedAction(type) && shouldHandleError(action)) {
    // Once the session has expired, all other requests fail as well.
    if (state.message === GENERAL_SESSION_EXPIRATION_MESSAGE) return state
    const text = getErrorTextFromMapping(action)
    return {
      status,
      popupType: POPUP_TYPES.ERROR,
      message: text,
      failedActionType: type,
      failedRequest: identityOf(action),
    }
  }
  return clearToastNotification.match(action) || isMended(state, action) ? initialState : state
}
