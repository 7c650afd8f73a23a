import type { PopupType } from '@/core/errors/popupTypes'
import type { ErrorState } from '@/core/errors/types'
import { getToast, hideToast, raiseToast } from './toastOverlay'

const VISIBLE_TIME = 4500

/** Shows a toast with a translation key or a finished text for a while, or until another one comes. */
export function ShowToast(type: PopupType, text: string, notice?: ErrorState) {
  const toast = { type, text, notice }
  raiseToast(toast)
  setTimeout(() => {
    if (getToast() === toast) hideToast()
  }, VISIBLE_TIME)
}
