import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

const SHAKES = 5

/** Moves a view from side to side, to say "not so". */
export function useShakeAnimation({ duration = 100, amplitude = -10 } = {}) {
  const shakeValue = useSharedValue(0)
  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ translateX: shakeValue.value }] }))

  const startShakeAnimation = () => {
    const move = withTiming(amplitude, { duration, easing: Easing.linear })
    const rest = withTiming(0, { duration })
    shakeValue.set(0)
    shakeValue.set(withSequence(withRepeat(move, SHAKES, true), rest))
  }
  return { shakeValue, startShakeAnimation, animatedStyle }
}
