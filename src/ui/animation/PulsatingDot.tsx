import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

import { buildSettings } from '@/platform/buildSettings'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

const easing = Easing.inOut(Easing.ease)

type Props = { customStyles?: StyleProp<ViewStyle>; testID?: string }

/** A small red dot that pulses: something here waits for the user. The text beside it says what. */
export function PulsatingDot({ customStyles, testID }: Props) {
  const scale = useSharedValue(1)
  const pulsating = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }))

  useEffect(() => {
    if (buildSettings.IS_E2E_ENV) return
    const grow = withTiming(1.3, { duration: 300, easing })
    const shrink = withTiming(1, { duration: 500, easing })
    scale.set(withRepeat(withSequence(grow, shrink), -1, true))
  }, [scale])

  return <Animated.View style={[styles.dot, pulsating, customStyles]} testID={testID} />
}

const styles = StyleSheet.create({
  dot: {
    width: rem(10),
    height: rem(10),
    borderRadius: rem(5),
    backgroundColor: appColors.accent_redAlert,
  },
})
