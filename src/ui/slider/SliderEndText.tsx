/*
 * Places a text beside one end of the slider's line and fades it as the cursor comes near. The
 * offset is a shared value, so the opacity follows a drag without a React render. `end` selects
 * both the edge the text is pinned to and its row of opacities.
 */
import { StyleSheet } from 'react-native'
import type { StyleProp, TextStyle } from 'react-native'
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import { keyOrText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import { RoundSansFont } from '../theme/fonts'
import { textSize } from '../theme/typography'

// An end text makes room for the cursor that comes near it.
const STOPS = [0, 0.25, 0.5, 0.75, 0.95, 1]
/**
 * Each row pairs with STOPS by index and must stay as long as it. With the cursor at 0.85 of the
 * line, Maximum is halfway between 0.75 and 0, so 0.375.
 */
const opacities = { Maximum: [1, 1, 1, 0.75, 0, 0], Minimum: [0, 0.75, 1, 1, 1, 1] }

type Props = {
  end: keyof typeof opacities
  text?: string
  color: string
  offset: SharedValue<number>
  length: number
  /** The text's distance from the left edge of the slider, and from its own end. */
  left: number
  inset: number
  style?: StyleProp<TextStyle>
}

export function SliderEndText(props: Props) {
  const { end, text = '', color, offset, length, left, inset, style } = props
  const place = end === 'Maximum' ? { left, top: inset } : { left, bottom: inset }

  // Clamping holds the opacity at the row's first or last entry if the offset leaves the line.
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(offset.value / length, STOPS, opacities[end], Extrapolation.CLAMP),
  }))

  return (
    <Animated.View style={[styles.place, place, fading]}>
      <LocalisedText
        {...keyOrText(text)}
        style={[styles.text, { color }, style]}
        testID={`SliderRange${end}Value`}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  text: { fontFamily: RoundSansFont.semiBold, fontSize: textSize(12) },
})
