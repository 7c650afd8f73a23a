import type { WatchKeyboardHeight } from './types'

// A browser brings the focused field into view itself.
export { Fragment as KeyboardProvider } from 'react'
export { View as KeyboardAvoidingView, ScrollView as KeyboardAwareScrollView } from 'react-native'

/** A phone's browser lays its keyboard over the page, and the part that is still seen shrinks. */
export const watchKeyboardHeight: WatchKeyboardHeight = (onHeight) => {
  const seen = window.visualViewport
  const measure = () => {
    if (seen) onHeight(Math.round(window.innerHeight - seen.height * seen.scale))
  }
  seen?.addEventListener('resize', measure)
  return () => seen?.removeEventListener('resize', measure)
}

/** A browser takes the focus from a field as soon as the mouse goes down beside it. */
export const keepingKeyboard: object = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
}
