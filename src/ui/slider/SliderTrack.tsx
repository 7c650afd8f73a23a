import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import type { GestureType } from 'react-native-gesture-handler'
import type { SharedValue } from 'react-native-reanimated'

import { SliderEndText } from './SliderEndText'
import { SliderLine } from './SliderLine'

type Props = {
  gesture: GestureType
  width: number
  length: number
  cursorSize: number
  colors: readonly string[]
  numberOfDegrees?: number
  offset: SharedValue<number>
  topLabelText?: string
  bottomLabelText?: string
  topLabelStyle?: StyleProp<TextStyle>
  bottomLabelStyle?: StyleProp<TextStyle>
  hideSliderLabels?: boolean
}

/** What lies still under the cursor and takes the touches; it is not drawn anew while that moves. */
export const SliderTrack = memo(function SliderTrack(props: Props) {
  const { width, length, cursorSize, colors, offset } = props
  const endTexts = {
    color: colors[colors.length - 1],
    offset,
    length,
    left: (width + cursorSize) / 2,
    inset: cursorSize / 2.5,
  }

  return (
    <GestureDetector gesture={props.gesture}>
      <View style={[styles.track, { paddingVertical: cursorSize / 2 }]}>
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
})

const styles = StyleSheet.create({ track: { flex: 1, alignItems: 'center' } })
