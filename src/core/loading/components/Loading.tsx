import { Animated, Easing, StyleSheet } from 'react-native'

import { useGlide } from '../../../ui/animation/useGlide'
import { Spinner } from '../../../ui/screen/Spinner'
import { appColors } from '../../../ui/theme/colors'
import { Z_INDICES } from '../../../ui/theme/layers'

const fading = { duration: 350, easing: Easing.linear, isNative: true }

/** A white layer with a spinner that takes every touch, over whatever it is drawn in. */
export function Loading({ isLoading = false }: { isLoading?: boolean }) {
  const opacity = useGlide(isLoading ? 1 : 0, fading)

  return (
    <Animated.View
      pointerEvents={isLoading ? 'auto' : 'none'}
      style={[styles.layer, { opacity }]}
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
