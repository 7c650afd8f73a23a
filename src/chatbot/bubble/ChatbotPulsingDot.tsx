import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useSelector } from 'react-redux'

import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { getIsChatBubbleActive } from '../selectors'
import { useSwing } from './useSwing'

function Dot() {
  const scale = useSwing(1.4)
  const swelling = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
  return <Animated.View style={[styles.dot, swelling]} testID="chatbot-pulsing-dot" />
}

/** Tells from any tab that a chat waits on the home screen. */
export const ChatbotPulsingDot = () => useSelector(getIsChatBubbleActive) && <Dot />

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: rem(1),
    right: rem(1),
    width: rem(10),
    height: rem(10),
    borderRadius: rem(5),
    backgroundColor: appColors.accent_redAlert,
  },
})
