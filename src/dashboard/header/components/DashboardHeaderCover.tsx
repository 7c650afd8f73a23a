/*
 * Draws the picture at the top of Home with the greeting on it, and moves both as the list
 * scrolls. The shared value y feeds three animated styles, whose sums are done by frameAt,
 * pictureAt and greetingAt. Those run as worklets, so scrolling moves the views without rendering
 * this component again.
 */
import { useHeaderHeight } from '@react-navigation/elements'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import type { TranslationKey } from '@/i18n/types'
import { device } from '@/platform/device'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { sideDashboardPadding } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { frameAt, greetingAt, pictureAt } from '../folding'
import { HEADER_IMAGE_HEIGHT } from '../sizes'

const { isTablet } = device

type Props = {
  /**
   * The offset of the list: above 0 the header folds away, below 0, while the list is pulled down,
   * the frame grows.
   */
  y: SharedValue<number>
  greeting: TranslationKey
  userName: string
  Picture: ComponentType
}

/** Lies over the top of the list and lets every touch through to it. */
export function DashboardHeaderCover({ y, greeting, userName, Picture }: Props) {
  // The greeting has to be faded out before it reaches the bar, so its motion depends on the
  // height of the bar.
  const headerHeight = useHeaderHeight()
  // Frame and picture move against each other: at y = 60 the frame goes up by 60 and the picture
  // within it down by 30, so the picture seems to scroll at half the speed.
  const frameMotion = useAnimatedStyle(() => frameAt(y.value))
  const pictureMotion = useAnimatedStyle(() => pictureAt(y.value))
  const greetingMotion = useAnimatedStyle(() => greetingAt(y.value, headerHeight, isTablet))

  return (
    <View style={styles.cover}>
      <Animated.View style={[styles.frame, frameMotion]} testID="homeScreenHeaderCoverContainer">
        <Animated.View
          style={[StyleSheet.absoluteFill, pictureMotion]}
          testID="homeScreenHeaderCover"
        >
          <Picture />
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.greeting, greetingMotion]}>
        <LocalisedText
          translationKey={greeting}
          options={{ name: userName }}
          color="primary_white"
          font="semiBold"
          maxFontSizeMultiplier={1.2}
          numberOfLines={2}
          role="heading"
          style={styles.words}
        />
      </Animated.View>
    </View>
  )
}

/**
 * The frame is laid out absolutely and clips the picture, which leaves the greeting alone in the
 * layout, pushed to the bottom by flex-end.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    zIndex: 1,
    width: '100%',
    height: HEADER_IMAGE_HEIGHT,
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  greeting: { marginHorizontal: sideDashboardPadding, marginBottom: rem(21) },
  words: { fontSize: rem(24), lineHeight: rem(29) },
})
