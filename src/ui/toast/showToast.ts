import Toast from 'react-native-toast-message'

import { POPUP_TYPES } from '../../core/errors/popupTypes'
import type { PopupType } from '../../core/errors/popupTypes'

const BLANKING_TIME = 4500
// A toast hides by itself before it is blanked, so that its host hears of it.
const VISIBLE_TIME = 4300

/** Raises a toast with a translation key or a finished text, and blanks it after a while. */
export function ShowToast(type: PopupType, text: string) {
  Toast.show({ type, text1: text, visibilityTime: VISIBLE_TIME })
  setTimeout(() => Toast.show({ type: POPUP_TYPES.EMPTY, visibilityTime: 1 }), BLANKING_TIME)
}
