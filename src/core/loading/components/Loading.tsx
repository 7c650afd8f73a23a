import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

import { Spinner } from '@/ui/screen/Spinner'
import { appColors } from '@/ui/theme/colors'
import { Z_INDICES } from '@/ui/theme/layers'
import { useStepShield } from '@/ui/touch/useStepShield'

const fading = { duration: 350, easing: Easing.linear }

/** A white layer with a spinner that takes every touch, over whatever it is drawn in. */
export function Loading({ isLoading = false }: { isLoading?: boolean }) {
  const opacity = useSharedValue(0)
  const animatedStyle = useAnimatedStyle(() => ({ opacity: opacity.value }))

  // An impatient finger may still be pressing in the same place as the spinner comes and goes.
  useStepShield(isLoading)

  useEffect(() => {
    opacity.set(withTiming(isLoading ? 1 : 0, fading))
  }, [isLoading, opacity])

  return (
    <Animated.View
      pointerEvents={isLoading ? 'auto' : 'none'}
      style={[styles.layer, animatedStyle]}
      testID="LoadingAnimation"
    >
      {isLoading && <Spinner />}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    backgroundColor: appColors.background_white,
    zIndex: Z_INDICES.LOADING_SPINNER,
  },
})
