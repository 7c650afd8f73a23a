import type { PopupType } from '@/core/errors/popupTypes'
import { announce } from '@/platform/screenReader'
import { createObservable } from '../hooks/createObservable'
import { shownText } from '../text/keyOrText'

export type Toast = {
  type: PopupType
  text: string
  /** The error slice has raised it, and may take it back before its time. */
  isHeldBySlice?: boolean
}

const current = createObservable<Toast | undefined>(undefined)

/** The toast on screen, whichever place of toasts lies on top. */
export const getToast = current.get
export const subscribeToToasts = current.subscribe

/** Takes the place of a toast that is still there. */
export function raiseToast(toast: Toast) {
  current.set(toast)
  announce(shownText(toast.text))
}
export const hideToast = () => current.set(undefined)
