import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import { appColors } from '@/ui/theme/colors'

const fading = { duration: 150 }

type Props = {
  /** How far the screen has scrolled. */
  y: SharedValue<number>
  appearsAt: number
  height: number
  testID?: string
}

/** Comes behind a header once the picture on which it stood has scrolled away. */
export function HeaderGround({ y, appearsAt, height, testID }: Props) {
  const opacity = useDerivedValue(() => withTiming(y.get() > appearsAt ? 1 : 0, fading))
  const appearing = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    // While it is invisible, presses must reach what lies beneath it.
    transform: [{ scale: opacity.get() > 0 ? 1 : 0 }],
  }))
  return <Animated.View style={[styles.ground, { height }, appearing]} testID={testID} />
}

const styles = StyleSheet.create({
  ground: {
    position: 'absolute',
    zIndex: 2,
    width: '100%',
    borderBottomWidth: 1,
    borderBottomColor: appColors.border_gray_2,
    backgroundColor: appColors.background_white,
  },
})
