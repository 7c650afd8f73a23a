import { useEffect, useRef } from 'react'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import { buildSettings } from '@/platform/buildSettings'
import { appColors } from '@/ui/theme/colors'
import { entireScreenWidth, rem, vrem } from '@/ui/theme/units'
import { getTutorialMessageOffset, tutorialMessageWidth } from '../messageOffset'

const DOT = rem(60)
const SMALLEST_DOT = 0.5
const POINTER = rem(15)
const easing = Easing.inOut(Easing.ease)

function configurePulsingDotAnimation(scale: SharedValue<number>) {
  const swell = withTiming(1, { duration: 700, easing })
  const shrink = withDelay(200, withTiming(SMALLEST_DOT, { duration: 700, easing }))
  scale.set(withRepeat(withSequence(swell, shrink), -1, true))
}

// A page of swiped tabs waits a whole window's width to the side of where it will be seen.
const placeInWindow = (x: number) => (x + entireScreenWidth) % entireScreenWidth

type Props = PropsWithChildren<{ isDotLowered: boolean; style?: StyleProp<ViewStyle> }>

/** A dot that pulses behind an element, and a message above it that keeps inside the window. */
export function CoachMark({ isDotLowered, style, children }: Props) {
  const box = useRef<View>(null)
  const scale = useSharedValue(SMALLEST_DOT)
  const offset = useSharedValue(0)
  const pulsing = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }))
  const shifted = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }))

  useEffect(() => {
    if (!buildSettings.IS_E2E_ENV) configurePulsingDotAnimation(scale)
  }, [scale])

  const shiftMessage = () =>
    box.current?.measureInWindow((left, _top, width) => {
      const to = getTutorialMessageOffset(placeInWindow(left + width / 2), entireScreenWidth)
      offset.set(withTiming(to, { duration: 300, easing }))
    })

  return (
    <View onLayout={shiftMessage} pointerEvents="box-none" ref={box} style={[styles.box, style]}>
      <View pointerEvents="none" style={styles.pointer} />
      <Animated.View
        pointerEvents="none"
        style={[styles.dot, isDotLowered && styles.lowered, pulsing]}
      />
      <Animated.View style={[styles.message, shifted]}>{children}</Animated.View>
    </View>
  )
}

const centred = (width: number) =>
  ({ position: 'absolute', left: '50%', marginLeft: -width / 2, width }) as const

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center' },
  pointer: {
    ...centred(2 * POINTER),
    bottom: rem(51),
    borderTopWidth: POINTER,
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderTopColor: appColors.primary_green,
    borderLeftColor: appColors.background_transparent,
    borderRightColor: appColors.background_transparent,
  },
  dot: {
    ...centred(DOT),
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: appColors.accent_red_1,
    opacity: 0.5,
  },
  lowered: { bottom: -rem(25) },
  message: { ...centred(tutorialMessageWidth), bottom: rem(50) + vrem(12) },
})
