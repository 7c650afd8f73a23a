import type { Action } from 'redux'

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

/** Every failure of the app passes here; the toast host shows what the slice holds. */
export function errorReducer(state: ErrorState = initialState, action: Notice): ErrorState {
  const { type, status, message, popupType } = action
  if (popupType) return { ...state, message, popupType }
  if (isFailedAction(type) && shouldHandleError(action)) {
    // Later failures are only the echo of an expired session.
    if (state.message === GENERAL_SESSION_EXPIRATION_MESSAGE) return state
    const text = getErrorTextFromMapping(action)
    return {
      ...state,
      status,
      popupType: POPUP_TYPES.ERROR,
      message: text,
      failedActionType: type,
    }
  }
  return clearToastNotification.match(action) ? initialState : state
}
