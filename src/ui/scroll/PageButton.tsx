import ArrowDown from 'lucide-react-native/icons/arrow-down'
import ArrowUp from 'lucide-react-native/icons/arrow-up'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import { I18n } from '@/i18n/I18n'
import { appColors } from '../theme/colors'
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
      <Pressable
        accessibilityLabel={I18n.t(label)}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.area}
        testID={testID}
      >
        <View style={styles.circle}>
          <Arrow color={appColors.primary_white} size={rem(20)} />
        </View>
      </Pressable>
    </Animated.View>
  )
}

const CIRCLE = rem(36)
const AREA = Math.max(CIRCLE, 44)
const EDGE = rem(10) - (AREA - CIRCLE) / 2
const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  place: { position: 'absolute', right: EDGE },
  up: { top: EDGE },
  down: { bottom: EDGE },
  area: { ...centred, width: AREA, height: AREA },
  circle: {
    ...centred,
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: appColors.primary_plum,
  },
})
