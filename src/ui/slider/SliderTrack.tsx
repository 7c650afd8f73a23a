import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import type { GestureType } from 'react-native-gesture-handler'
import type { SharedValue } from 'react-native-reanimated'

import { SliderEndText } from './SliderEndText'
import { SliderLine } from './SliderLine'

export type SliderTrackProps = {
  gesture: GestureType
  width: number
  length: number
  /** The diameter of the cursor. */
  cursorSize: number
  /** The colours of the line from its lower end to its upper end, each as "rgb(1,2,3)". */
  colors: readonly string[]
  /** Into how many equal parts the line is cut. */
  numberOfDegrees?: number
  /** How high above the lower end of the line the cursor stands. */
  offset: SharedValue<number>
  /** The texts beside the ends of the line: keys, or finished texts. */
  topLabelText?: string
  bottomLabelText?: string
  topLabelStyle?: StyleProp<TextStyle>
  bottomLabelStyle?: StyleProp<TextStyle>
  hideSliderLabels?: boolean
  /** How far beyond its left edge it takes touches, for words that stand there. */
  reachToLeft?: number
}

/** The line with its end texts; it takes the touches. */
export function SliderTrack(props: SliderTrackProps) {
  const { width, length, cursorSize, colors, offset, reachToLeft = 0 } = props
  const endTexts = {
    color: colors[colors.length - 1],
    offset,
    length,
    left: reachToLeft + (width + cursorSize) / 2,
    inset: cursorSize / 2.5,
  }

  return (
    <GestureDetector gesture={props.gesture}>
      <View
        style={[
          styles.track,
          { marginLeft: -reachToLeft, paddingLeft: reachToLeft, paddingVertical: cursorSize / 2 },
        ]}
      >
        <SliderLine length={length} colors={colors} numberOfDegrees={props.numberOfDegrees} />
        {!props.hideSliderLabels && (
          <>
            <SliderEndText
              {...endTexts}
              end="Maximum"
              text={props.topLabelText}
              style={props.topLabelStyle}
            />
            <SliderEndText
              {...endTexts}
              end="Minimum"
              text={props.bottomLabelText}
              style={props.bottomLabelStyle}
            />
          </>
        )}
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({ track: { flex: 1, alignItems: 'center' } })
