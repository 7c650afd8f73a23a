import { KeyboardEvents } from 'react-native-keyboard-controller'

import type { WatchKeyboardHeight } from './types'

export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller'

export const watchKeyboardHeight: WatchKeyboardHeight = (onHeight) => {
  const shown = KeyboardEvents.addListener('keyboardWillShow', ({ height }) => onHeight(height))
  const hidden = KeyboardEvents.addListener('keyboardWillHide', () => onHeight(0))
  return () => {
    shown.remove()
    hidden.remove()
  }
}

/** For a scroll view in which a tap acts at once, and leaves the field its focus. */
export const keepingKeyboard: object = { keyboardShouldPersistTaps: 'always' }
