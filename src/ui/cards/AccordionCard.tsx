import type { LucideIcon } from 'lucide-react-native'
import { useRef, useState } from 'react'
import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { LayoutChangeEvent } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

import { useBringIntoSight } from '../scroll/useBringIntoSight'
import { LocalisedText } from '../text/LocalisedText'
import { useStepShield } from '../touch/useStepShield'
import { CardBadge } from './CardBadge'
import type { BadgeDetails } from './CardBadge'
import { CardChevron } from './CardChevron'
import { cardFrame } from './cardFrame'

const sliding = { duration: 300, easing: Easing.bezier(0.4, 0, 0.2, 1) }

type Props = PropsWithChildren<{
  Icon: LucideIcon
  badge?: BadgeDetails
  title: string
  testID: string
}>

/** A card whose rows slide out from under its header. They are first drawn when it is opened. */
export function AccordionCard({ Icon, badge, title, testID, children }: Props) {
  const [stage, setStage] = useState<'unopened' | 'open' | 'closed'>('unopened')
  const isOpen = stage === 'open'
  useStepShield(isOpen)
  const card = useRef<View>(null)
  const isOpening = useRef(false)
  const bringIntoSight = useBringIntoSight()
  const progress = useSharedValue(0)
  const bodyHeight = useSharedValue(0)
  const uncovering = useAnimatedStyle(() => ({ height: progress.value * bodyHeight.value }))
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.value * 90}deg` }] }))

  function toggle() {
    const opens = progress.get() === 0
    setStage(opens ? 'open' : 'closed')
    isOpening.current = opens
    progress.set(withTiming(opens ? 1 : 0, sliding))
  }

  const measureBody = ({ nativeEvent }: LayoutChangeEvent) => {
    // In a browser, a screen behind another measures nothing, and would scroll as it unfolds again.
    if (nativeEvent.layout.height) bodyHeight.set(nativeEvent.layout.height)
  }

  const showOnceOpen = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout
    // Both heights are rounded to the screen's pixels, and may differ by a fraction of a point.
    if (!isOpening.current || height === 0 || height < bodyHeight.get() - 1) return
    isOpening.current = false
    bringIntoSight(card.current, 'all')
  }

  return (
    <View ref={card} style={cardFrame.card} testID={`accordion-${isOpen ? 'open' : 'close'}`}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={cardFrame.row}
        testID={testID}
      >
        <CardBadge Icon={Icon} testID={`${testID}Icon`} {...badge} />
        <LocalisedText verbatim={title} typography="description" style={cardFrame.text} />
        <Animated.View style={turning}>
          <CardChevron />
        </Animated.View>
      </Pressable>
      <Animated.View
        aria-hidden={!isOpen}
        onLayout={showOnceOpen}
        style={[styles.clip, uncovering]}
      >
        <View onLayout={measureBody} style={styles.body} testID="bodyContainer">
          {stage !== 'unopened' && children}
        </View>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  body: { position: 'absolute', right: 0, bottom: 0, left: 0 },
})
