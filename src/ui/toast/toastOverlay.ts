import type { PopupType } from '@/core/errors/popupTypes'
import type { ErrorState } from '@/core/errors/types'
import { announce } from '@/platform/screenReader'
import { createObservable } from '../hooks/createObservable'
import { shownText } from '../text/keyOrText'

export type Toast = {
  type: PopupType
  text: string
  /** What the error slice held as it raised the toast, which it may take back before its time. */
  notice?: ErrorState
}

const current = createObservable<Toast | undefined>(undefined)

/** The toast on screen, whichever place of toasts lies on top. */
export const getToast = current.get
export const subscribeToToasts = current.subscribe

/** Takes the place of a toast that is still there. */
export function raiseToast(toast: Toast) {
  // Several requests may fail at once, and say the same.
  const isSaid = current.get()?.text === toast.text
  current.set(toast)
  if (!isSaid) announce(shownText(toast.text))
}
export const hideToast = () => current.set(undefined)
