import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import type { LayoutChangeEvent } from 'react-native'

import { useIsLargeText } from '../text/useIsLargeText'
import { MAX_FONT_SIZE_MULTIPLIER } from '../theme/fonts'
import { typographyFontSizes } from '../theme/typography'

// Of the font's size, on average.
const LETTER_WIDTH = 0.52

/** A field's line neither wraps nor shrinks by itself: in large text it would be cut. */
export function useFittingLine(text = '') {
  const [width, setWidth] = useState(Infinity)
  const growth = Math.min(useWindowDimensions().fontScale, MAX_FONT_SIZE_MULTIPLIER)
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)
  const fitting = width / (text.length * LETTER_WIDTH * growth)
  const isTooLong = fitting > 0 && fitting < typographyFontSizes.small

  return {
    onLayout: useIsLargeText() ? measure : undefined,
    style: isTooLong && { fontSize: fitting },
  }
}
