import { useRef } from 'react'
import type { PropsWithChildren } from 'react'
import type { FocusEvent, GestureResponderEvent } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

import { guardClicks } from '@/platform/clicks'
import { takePress } from './hastyPresses'
import { isScreenShielded, isShielded } from './shieldedPlaces'

guardClicks(isShielded, isScreenShielded)

/**
 * Lies around all that takes touches: the app, and each modal, which on Android and in a browser
 * lies outside it. In a shielded place presses do nothing, while swipes work as usual.
 */
export function TouchRoot({ children }: PropsWithChildren) {
  const pressed = useRef<{ target: unknown; x: number; y: number }>(undefined)

  const stopShielded = (press: GestureResponderEvent) => {
    const { pageX: x, pageY: y } = press.nativeEvent
    pressed.current = { target: press.target, x, y }
    // Claiming the touch would also work, but on iOS nothing inside could then be scrolled.
    if (!takePress(x, y)) press.stopPropagation()
    return false
  }
  // A phone's text field takes the focus by itself.
  const returnFocus = ({ target }: FocusEvent) => {
    const press = pressed.current
    if (press?.target === target && isShielded(press.x, press.y)) target.blur()
  }

  return (
    <GestureHandlerRootView onFocus={returnFocus} onStartShouldSetResponderCapture={stopShielded}>
      {children}
    </GestureHandlerRootView>
  )
}
