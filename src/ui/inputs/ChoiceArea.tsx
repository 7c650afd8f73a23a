import type { ReactNode } from 'react'
import { Pressable } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { PRESS_WINDOW } from '../buttons/PrimaryButton'
import { touchArea } from '../buttons/touchArea'
import { useThrottle } from '../buttons/useThrottle'

type Props = {
  /** A radio is one of several, a check box and a switch stand for themselves. */
  role: 'checkbox' | 'radio' | 'switch'
  isChosen: boolean
  onPress: () => void
  /** Needed where the children have no text of their own. */
  accessibilityLabel?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  testID?: string
  children: ReactNode
}

/** The touch area of something to choose, which keyboards also choose with the space bar. */
export function ChoiceArea({ isChosen, onPress, disabled = false, style, ...props }: Props) {
  const pressOnce = useThrottle(onPress, PRESS_WINDOW)
  // A second press would take back a tick. A radio stays chosen, and arrow keys may soon return to it.
  const choose = props.role === 'radio' ? onPress : pressOnce
  const pressWithSpace = (event: { key?: string; preventDefault: () => void }) => {
    if (event.key !== ' ' || disabled) return
    event.preventDefault()
    choose()
  }
  return (
    <Pressable
      aria-checked={isChosen}
      disabled={disabled}
      onPress={choose}
      style={({ pressed }) => [style, pressed && touchArea.pressed]}
      {...props}
      {...{ onKeyDown: pressWithSpace }}
    />
  )
}
