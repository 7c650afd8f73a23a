import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, withSpring, withTiming } from 'react-native-reanimated'
import type { DerivedValue } from 'react-native-reanimated'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { FACE_SIZE } from './BotFace'

const WIDTH = rem(200)
const INSET = rem(20)
const springOut = { mass: 1, stiffness: 100, damping: 14, velocity: 100 }

/** Says what the bubble is for, and folds away beneath it while the user reads the cards. */
export function SupportPill({ hideContactUs }: { hideContactUs: DerivedValue<number> }) {
  const folding = useAnimatedStyle(() =>
    hideContactUs.get()
      ? { width: withTiming(0), paddingLeft: withTiming(0), opacity: withTiming(0) }
      : { width: withSpring(WIDTH, springOut), paddingLeft: INSET, opacity: withTiming(1) },
  )
  return (
    <Animated.View style={[styles.pill, folding]}>
      <LocalisedText
        translationKey="app.chats.chatBubble.contactSupport"
        allowFontScaling={false}
        color="primary_white"
        ellipsizeMode="clip"
        font="semiBold"
        numberOfLines={1}
        style={styles.text}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  pill: {
    height: FACE_SIZE,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: FACE_SIZE / 2,
    backgroundColor: appColors.primary_green,
  },
  text: { minWidth: WIDTH - INSET - FACE_SIZE, fontSize: rem(16) },
})
