/*
 * Draws the handle of the slider in one of two looks. The choice comes from the slider's context,
 * while the parent passes only the diameter, from which the face and the strokes take their
 * widths.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'

import { Face } from '../pictures/Face'
import { appColors } from '../theme/colors'
import { elevationShadowStyle } from '../theme/shadow'
import { SliderStateContext } from './sliderState'

/**
 * For a cursor of 50 the face measures 37.5 and each stroke is 20 wide.
 */
const FACE_SHARE = 0.75
const STROKE_SHARE = 0.4

/** The round cursor: a face on the colour of the line, or three strokes that invite to drag it. */
export function SliderCursor({ size }: { size: number }) {
  const { mood, color } = useContext(SliderStateContext)
  const shape = { width: size, height: size, borderRadius: size / 2 }
  // There is no mood before the first touch, with a static icon, or between two bands. The moods
  // in use run from 1 to 5; a mood of 0 would count as none here.
  if (mood) {
    return (
      <View style={[styles.cursor, shape, { backgroundColor: color }]}>
        <Face mood={mood} size={size * FACE_SHARE} />
      </View>
    )
  }
  const stroke = { width: size * STROKE_SHARE }
  return (
    <View style={[styles.cursor, styles.plain, shape]}>
      <View style={[styles.stroke, stroke]} />
      <View style={[styles.stroke, stroke]} />
      <View style={[styles.stroke, stroke]} />
    </View>
  )
}

const styles = StyleSheet.create({
  cursor: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    ...elevationShadowStyle(3, appColors.primary_blue),
  },
  plain: { backgroundColor: appColors.background_white },
  stroke: { height: 2, borderRadius: 1, backgroundColor: appColors.background_gray_1 },
})
