import type { View } from 'react-native'
import { KeyboardController } from 'react-native-keyboard-controller'

/** Moves on to the next text field of the screen. */
export const focusNextField = () => KeyboardController.setFocusTo('next')

/** The scroll view around a form keeps room below the field in use by itself. */
export const bringIntoView: (view: View | null) => void = () => {}
