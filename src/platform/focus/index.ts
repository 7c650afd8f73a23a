import { KeyboardController } from 'react-native-keyboard-controller'

/** Moves on to the next text field of the screen. */
export const focusNextField = () => KeyboardController.setFocusTo('next')
