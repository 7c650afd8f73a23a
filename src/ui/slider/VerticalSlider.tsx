import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle, ViewProps, ViewStyle } from 'react-native'
import type { GestureType } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import { SliderTrack } from './SliderTrack'

export type SliderLook = {
  width: number
  height: number
  /** The diameter of the cursor. */
  cursorSize: number
  /** The colours of the line from its lower end to its upper end, each as "rgb(1,2,3)". */
  colors: readonly string[]
  /** Into how many equal parts the line is cut. */
  numberOfDegrees?: number
  /** The texts beside the ends of the line: keys, or finished texts. */
  topLabelText?: string
  bottomLabelText?: string
  topLabelStyle?: StyleProp<TextStyle>
  bottomLabelStyle?: StyleProp<TextStyle>
  hideSliderLabels?: boolean
  valueLabelLeftPadding?: ViewStyle['paddingLeft']
  containerStyle?: StyleProp<ViewStyle>
  wrapperStyle?: StyleProp<ViewStyle>
}

type Props = SliderLook & {
  /** How high above the lower end of the line the cursor stands. */
  offset: SharedValue<number>
  gesture: GestureType
  cursor: ReactNode
  valueLabel: ReactNode
  /** What the slider tells screen readers, and takes from them and from keys. */
  accessibility: ViewProps
  onLayout: () => void
}

export function VerticalSlider({
  width,
  height,
  cursorSize,
  offset,
  cursor,
  valueLabel,
  valueLabelLeftPadding,
  accessibility,
  onLayout,
  containerStyle,
  wrapperStyle,
  ...track
}: Props) {
  const sideWidth = (width - cursorSize) / 2
  const riding = useAnimatedStyle(() => ({ transform: [{ translateY: -offset.value }] }))

  return (
    <View style={[styles.centred, wrapperStyle]}>
      <View style={[styles.centred, { height }, containerStyle]}>
        <View
          {...accessibility}
          onLayout={onLayout}
          style={[styles.fill, { width }]}
          testID="verticalSlider"
        >
          <SliderTrack
            {...track}
            width={width}
            length={height - cursorSize}
            cursorSize={cursorSize}
            offset={offset}
          />
          <Animated.View
            style={[
              styles.cursorRow,
              { width, height: cursorSize, paddingLeft: sideWidth },
              riding,
            ]}
          >
            {cursor}
            <View
              style={[styles.centred, { minWidth: sideWidth, paddingLeft: valueLabelLeftPadding }]}
            >
              {valueLabel}
            </View>
          </Animated.View>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  fill: { flex: 1 },
  cursorRow: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
  },
})
