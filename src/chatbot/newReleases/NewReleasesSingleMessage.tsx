import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'

import { keyOrText } from '@/ui/text/keyOrText'
import { rem, vrem } from '@/ui/theme/units'
import { AnythingElseContainer } from '../anythingElse/AnythingElseContainer'
import { BotBubble, BUBBLE_ELEVATION } from '../components/BotBubble'
import { ChatText } from '../components/ChatText'
import { ReplyButton } from '../components/ReplyButton'
import { ReplyRow } from '../components/ReplyRow'
import type { GroupedMessage } from './types'

const feedbackType = 'Feedback'
const FADE_TIME = 1000
const TIME_BETWEEN_MESSAGES = 1500

const FadingBubble = Animated.createAnimatedComponent(BotBubble)

/** The messages of a group appear one after another, as if they were being written. */
function useFadeIn(order: number) {
  const opacity = useSharedValue(0)
  useEffect(() => {
    opacity.set(withDelay(order * TIME_BETWEEN_MESSAGES, withTiming(1, { duration: FADE_TIME })))
  }, [opacity, order])
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }))
  // Android's shadow does not fade with its view, and would show through it.
  const lateShadow = useAnimatedStyle(() => ({
    elevation: interpolate(opacity.value, [0, 0.9, 1], [0, 0, BUBBLE_ELEVATION]),
  }))
  return { fading, lateShadow }
}

type Props = { item: GroupedMessage; currentStep: number; onOptionPress: () => void }

export function NewReleasesSingleMessage({ item, currentStep, onOptionPress }: Props) {
  const { fading, lateShadow } = useFadeIn(item.order)
  const isPassed = item.groupOrder !== currentStep
  return (
    <Animated.View style={fading}>
      <FadingBubble hasTail={!!item.isLast} style={[styles.bubble, lateShadow]}>
        <ChatText {...keyOrText(item.content)} />
      </FadingBubble>
      {!!item.buttonText && (
        <View style={styles.reply}>
          <ReplyRow>
            <ReplyButton
              label={item.buttonText}
              isChosen={isPassed}
              disabled={isPassed}
              onPress={onOptionPress}
            />
          </ReplyRow>
        </View>
      )}
      {item.type === feedbackType && (
        <View style={styles.reply}>
          <AnythingElseContainer isPromptMessageVisible={false} />
        </View>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  bubble: { marginTop: rem(8), marginBottom: 0 },
  reply: { marginVertical: vrem(16) },
})
