import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'
import Svg from 'react-native-svg'

export type Breathing = { fullness: SharedValue<number> }

type Range = [empty: number, full: number]
type Props = PropsWithChildren<Breathing & { scale?: Range; turn?: Range; opacity?: Range }>

/** One layer of an animation: a still drawing that the breath scales, turns and fades. */
export function Layer({
  fullness,
  scale = [1, 1],
  turn = [0, 0],
  opacity = [1, 1],
  children,
}: Props) {
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(fullness.value, [0, 1], opacity),
    transform: [
      { scale: interpolate(fullness.value, [0, 1], scale) },
      { rotate: `${interpolate(fullness.value, [0, 1], turn)}deg` },
    ],
  }))
  return (
    <Animated.View style={[StyleSheet.absoluteFill, motion]}>
      <Svg height="100%" viewBox="-50 -50 100 100" width="100%">
        {children}
      </Svg>
    </Animated.View>
  )
}
