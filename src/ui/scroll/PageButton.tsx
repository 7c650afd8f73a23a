import ArrowDown from 'lucide-react-native/icons/arrow-down'
import ArrowUp from 'lucide-react-native/icons/arrow-up'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import { RoundButton } from '../buttons/RoundButton'
import { rem } from '../theme/units'

const ways = {
  up: { Arrow: ArrowUp, label: 'app.common.accessibility.scrollUp', testID: 'ScrollUpButton' },
  down: {
    Arrow: ArrowDown,
    label: 'app.common.accessibility.scrollDown',
    testID: 'ScrollDownButton',
  },
} as const

type Props = {
  way: keyof typeof ways
  offset: SharedValue<number>
  largestOffset: number
  onPress: () => void
}

/** It fades as the end comes nearer to which it leads, and there makes way for what lies beneath. */
export function PageButton({ way, offset, largestOffset, onPress }: Props) {
  const { Arrow, label, testID } = ways[way]
  const fading = useAnimatedStyle(() => {
    const share = Math.min(Math.max(offset.value / largestOffset, 0), 1)
    const opacity = way === 'up' ? share : 1 - share
    return { opacity, transform: [{ scale: opacity < 0.05 ? 0 : 1 }] }
  })
  return (
    <Animated.View style={[styles.place, styles[way], fading]}>
      <RoundButton Icon={Arrow} label={label} onPress={onPress} size={rem(32)} testID={testID} />
    </Animated.View>
  )
}

const EDGE = rem(4)

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0 },
  up: { top: EDGE },
  down: { bottom: EDGE },
})
