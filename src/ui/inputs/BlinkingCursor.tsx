import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

const BLINK_TIME = 500

export function BlinkingCursor() {
  const opacity = useSharedValue(1)
  const blinking = useAnimatedStyle(() => ({ opacity: opacity.value }))

  useEffect(() => {
    opacity.set(withRepeat(withTiming(0, { duration: BLINK_TIME }), -1, true))
  }, [opacity])

  return <Animated.View style={[styles.cursor, blinking]} />
}

const styles = StyleSheet.create({
  cursor: { width: 2, height: rem(24), backgroundColor: appColors.primary_blue },
})
