import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

import { I18n } from '@/i18n/I18n'
import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { entireScreenWidth, rem } from '../theme/units'

type Props = {
  /** In percent. */
  progress: number
  backgroundColor?: AppColor
  style?: StyleProp<ViewStyle>
}

const filling = { duration: 300, easing: Easing.linear }

/** A thin bar that fills from the left, as the steps of a task are done. */
export function ProgressBar({ progress, backgroundColor = 'primary_purple', style }: Props) {
  if (progress < 0 || progress > 100) {
    throw new Error("Property 'progress' can't be less than 0 or bigger than 100")
  }
  const width = useSharedValue(entireScreenWidth)
  const shown = useSharedValue(0)
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: (width.value * (shown.value - 100)) / 100 }],
  }))

  useEffect(() => shown.set(withTiming(progress, filling)), [progress, shown])

  return (
    <View
      accessible
      aria-label={I18n.t('app.general.progress')}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={progress}
      onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
      role="progressbar"
      style={[styles.box, style]}
    >
      <Animated.View style={[styles.bar, { backgroundColor: appColors[backgroundColor] }, shift]} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // A full bar hides its round end beyond the edge.
  bar: { height: rem(5), width: '101%', borderTopRightRadius: 20, borderBottomRightRadius: 20 },
})
