import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSpring,
} from 'react-native-reanimated'
import Svg, { Circle, Path } from 'react-native-svg'

import { buildSettings } from '@/platform/buildSettings'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

export const FACE_SIZE = rem(50)

const PEAK = 3
const gently = { mass: 1, stiffness: 30, damping: 8, overshootClamping: true }

/** One dot grows while the other shrinks. */
function PulsingDots() {
  const scale = useSharedValue(1)
  useEffect(() => {
    if (!buildSettings.IS_E2E_ENV) scale.set(withRepeat(withSpring(PEAK, gently), -1, true))
  }, [scale])
  const first = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
  const second = useAnimatedStyle(() => ({ transform: [{ scale: PEAK + 1 - scale.get() }] }))
  return [first, second].map((pulse, index) => (
    <Animated.View key={index} style={[styles.dot, styles.alert, pulse]} />
  ))
}

/** A speech bubble with two dots, which pulse while the bot has something to say. */
export const BotFace = ({ hasNews }: { hasNews: boolean }) => (
  <View style={styles.face}>
    <Svg
      aria-hidden
      height={FACE_SIZE}
      style={styles.picture}
      viewBox="0 0 50 50"
      width={FACE_SIZE}
    >
      <Circle cx={25} cy={25} r={25} fill={appColors.primary_purple} />
      <Path
        d="M20 15H30A9 9 0 0 1 39 24V26A9 9 0 0 1 30 35H22L14 40L15 33.5A9 9 0 0 1 11 26V24A9 9 0 0 1 20 15Z"
        fill={appColors.background_white}
      />
    </Svg>
    {hasNews ? <PulsingDots /> : [0, 1].map((index) => <View key={index} style={styles.dot} />)}
  </View>
)

const styles = StyleSheet.create({
  face: {
    width: FACE_SIZE,
    height: FACE_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { position: 'absolute' },
  dot: {
    width: rem(2),
    height: rem(2),
    margin: rem(2),
    borderRadius: rem(1),
    backgroundColor: appColors.primary_black,
  },
  alert: { backgroundColor: appColors.accent_redAlert },
})
