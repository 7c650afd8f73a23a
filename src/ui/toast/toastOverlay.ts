import type { PopupType } from '@/core/errors/popupTypes'

export type Toast = { type: PopupType; text: string }

let current: Toast | undefined
const listeners = new Set<() => void>()

function change(toast?: Toast) {
  current = toast
  listeners.forEach((listener) => listener())
}

/** The toast on screen, whichever place of toasts lies on top. */
export const getToast = () => current

export function subscribeToToasts(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Takes the place of a toast that is still there. */
export const raiseToast = (toast: Toast) => change(toast)
export const hideToast = () => change()
