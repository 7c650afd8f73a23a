import { createAction } from '@reduxjs/toolkit'

import { POPUP_TYPES } from './popupTypes'

/** Shows an information toast: a translation key, or a text that is shown as it is. */
export const createInfoAction = (message: string) => ({
  type: 'SHOW_INFO_ACTION',
  message,
  popupType: POPUP_TYPES.INFO,
})

export const clearToastNotification = createAction('CLEAR_TOAST_NOTIFICATION')
