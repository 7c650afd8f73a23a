import type { PopupType } from './popupTypes'

export type ErrorState = {
  failedActionType?: string
  /** Its `identityOf`, by which a successful retry is known: the message then goes. */
  failedRequest?: string
  status?: number | string
  /** A translation key, or a text that is shown as it is. */
  message?: string
  popupType?: PopupType
}

export type WithErrors = { error: ErrorState }
