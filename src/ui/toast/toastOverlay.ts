import type { PopupType } from '@/core/errors/popupTypes'
import type { ErrorState } from '@/core/errors/types'
import { announce } from '@/platform/screenReader'
import { createObservable } from '../hooks/createObservable'
import { shownText } from '../text/keyOrText'

export type Toast = {
  type: PopupType
  text: string
  /** The notice of the error slice that has raised the toast. The slice may withdraw it early. */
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
