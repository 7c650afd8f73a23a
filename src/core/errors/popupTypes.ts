/** The kinds of toast. */
export const POPUP_TYPES = {
  INFO: 'INFO',
  ERROR: 'ERROR',
  SUCCESS_CUSTOM: 'SUCCESS_CUSTOM',
} as const

export type PopupType = keyof typeof POPUP_TYPES
