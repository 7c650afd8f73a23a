import type { PopupType } from '@/core/errors/popupTypes'
import { createObservable } from '../hooks/createObservable'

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
export const raiseToast = (toast: Toast) => current.set(toast)
export const hideToast = () => current.set(undefined)
