import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import type { DerivedValue } from 'react-native-reanimated'

import { LinearGradient } from '@/platform/gradient'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

const fade = [appColors.primary_transparent, appColors.background_white] as const

/** The cards fade out above the pill, which would else hide half of what one of them says. */
export function PillGround({ hideContactUs }: { hideContactUs: DerivedValue<number> }) {
  const going = useAnimatedStyle(() => ({ opacity: withTiming(hideContactUs.get() ? 0 : 1) }))
  return (
    <Animated.View style={[styles.ground, going]}>
      <LinearGradient colors={fade} locations={[0, 0.3]} style={StyleSheet.absoluteFill} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  ground: {
    position: 'absolute',
    zIndex: 3,
    right: 0,
    bottom: 0,
    left: 0,
    height: rem(115),
    pointerEvents: 'none',
  },
})
