import { createAction } from '@reduxjs/toolkit'

import type { TranslationKey } from '@/i18n/types'
import { POPUP_TYPES } from './popupTypes'

/** Shows an information toast. */
export const createInfoAction = (message: TranslationKey) => ({
  type: 'SHOW_INFO_ACTION',
  message,
  popupType: POPUP_TYPES.INFO,
})

/** Shows an error toast for a mistake that the app itself has found. */
export const createErrorAction = (message: TranslationKey) => ({
  type: 'SHOW_ERROR_ACTION',
  message,
  popupType: POPUP_TYPES.ERROR,
})

export const clearToastNotification = createAction('CLEAR_TOAST_NOTIFICATION')
