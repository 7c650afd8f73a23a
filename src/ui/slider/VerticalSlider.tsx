/*
 * Lays out the slider: a touch area around the track, and above the track a row with the cursor
 * and its label. Movement arrives in two ways. The shared offset shifts the row without a render,
 * while the cursor and label read mood, colour and value from the context, which reaches them
 * through the memo. The rest is rendered again only when a prop changes.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'

import { SliderCursor } from './SliderCursor'
import { SliderTouchArea } from './SliderTouchArea'
import type { SliderTouchAreaProps } from './SliderTouchArea'
import { SliderTrack } from './SliderTrack'
import type { SliderTrackProps } from './SliderTrack'
import { SliderValueLabel } from './SliderValueLabel'
import type { SliderValueLabelProps } from './SliderValueLabel'

export type VerticalSliderProps = SliderTouchAreaProps &
  Omit<SliderTrackProps, 'length'> &
  SliderValueLabelProps & {
    height: number
    isValueLabelVisible?: boolean
    valueLabelLeftPadding?: ViewStyle['paddingLeft']
    containerStyle?: StyleProp<ViewStyle>
    wrapperStyle?: StyleProp<ViewStyle>
  }

/** The slider itself stands still while its cursor moves. */
export const VerticalSlider = memo(function VerticalSlider(props: VerticalSliderProps) {
  const { width, height, cursorSize, offset, isValueLabelVisible = true } = props
  // The space on either side of a centred cursor: a width of 130 and a cursor of 50 leave 40. As
  // left padding it centres the cursor, and the label gets at least as much on the right.
  const sideWidth = (width - cursorSize) / 2
  // The offset counts upwards and translateY downwards, hence the minus. At a height of 300 with a
  // cursor of 50, the row travels from 0 to -250.
  const riding = useAnimatedStyle(() => ({ transform: [{ translateY: -offset.value }] }))

  return (
    <View style={[styles.centred, props.wrapperStyle]}>
      <View style={[styles.centred, { height }, props.containerStyle]}>
        <SliderTouchArea {...props}>
          <SliderTrack {...props} length={height - cursorSize} />
          <Animated.View
            style={[
              styles.cursorRow,
              { width, height: cursorSize, paddingLeft: sideWidth },
              riding,
            ]}
          >
            <SliderCursor size={cursorSize} />
            <View
              style={[
                styles.centred,
                { minWidth: sideWidth, paddingLeft: props.valueLabelLeftPadding },
              ]}
            >
              {isValueLabelVisible && <SliderValueLabel {...props} />}
            </View>
          </Animated.View>
        </SliderTouchArea>
      </View>
    </View>
  )
})

/**
 * The cursor row lies over the track, so it lets touches through to the gesture there.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  cursorRow: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
  },
})
