import type { PopupType } from '@/core/errors/popupTypes'
import { hideToast, raiseToast } from './toastOverlay'

const VISIBLE_TIME = 4500

/** Shows a toast with a translation key or a finished text for a while. */
export function ShowToast(type: PopupType, text: string) {
  raiseToast({ type, text })
  setTimeout(hideToast, VISIBLE_TIME)
}
