import type { PopupType } from './popupTypes'

export type ErrorState = {
  failedActionType?: string
  /** What failed, to be known again when a retry of it succeeds. */
  failedRequest?: string
  status?: number | string
  /** A translation key, or a text that is shown as it is. */
  message?: string
  popupType?: PopupType
}

export type WithErrors = { error: ErrorState }
