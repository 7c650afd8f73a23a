import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import { PulsatingDot } from '@/ui/animation/PulsatingDot'
import { rem } from '@/ui/theme/units'
import { getIsChatBubbleActive } from '../selectors'

/** Tells from any tab that a chat waits on the home screen. */
export const ChatbotPulsingDot = () =>
  useSelector(getIsChatBubbleActive) && (
    <PulsatingDot customStyles={styles.dot} testID="chatbot-pulsing-dot" />
  )

const styles = StyleSheet.create({
  dot: { position: 'absolute', top: rem(1), right: rem(1) },
})
