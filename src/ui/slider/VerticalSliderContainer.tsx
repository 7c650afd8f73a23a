import { useEffect, useRef, useState } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'

import { I18n } from '../../i18n/I18n'
import type { TranslationKey } from '../../i18n/types'
import { adjustable } from '../../platform/adjustable'
import { LocalisedText } from '../text/LocalisedText'
import { feelingSliderColorMap } from '../theme/colors'
import { RoundSansFont } from '../theme/fonts'
import { textSize } from '../theme/typography'
import { SliderCursor } from './SliderCursor'
import { VerticalSlider } from './VerticalSlider'
import type { SliderLook } from './VerticalSlider'
import { findCursorMood } from './cursorIcons'
import type { CursorIconsSet } from './cursorIcons'
import { blendColors } from './sliderColors'
import { offsetToValue, valueToOffset } from './sliderScale'
import { useSliderGesture } from './useSliderGesture'

const SETTLING_TIME = 900
const LARGE_STEPS = 20
const WHITE = 'rgb(255, 255, 255)'

export type VerticalSliderProps = Partial<SliderLook> & {
  /** What the slider asks for, as screen readers say it. */
  accessibilityLabel: string
  minValue?: number
  maxValue?: number
  /** Held by the caller. It places the cursor when the slider is laid out, and fills its label. */
  value?: number
  /** Called with each new whole value, many times while the cursor is dragged. */
  onChange?: (value: number) => void
  disabled?: boolean
  /** Which faces the cursor shows. */
  cursorIconsSet?: CursorIconsSet
  /** The cursor stays white, without a face. */
  cursorIconStatic?: boolean
  isValueLabelVisible?: boolean
  /** Its text may hold the placeholders `value` and `unit`. */
  valueLabelTranslationKey?: TranslationKey
  unit?: string
  labelTextStyle?: StyleProp<TextStyle>
  disableValueLabelStyles?: boolean
  /** Called once the cursor has settled after the slider was laid out. */
  setShouldRecalculateSliderPosition?: () => void
}

/** A line on which a round cursor is dragged, or sent by a touch, to choose a whole number. */
export function VerticalSliderContainer({
  accessibilityLabel,
  minValue = -1,
  maxValue = 1,
  value = 0,
  onChange,
  disabled = false,
  cursorIconsSet = 'feelings',
  cursorIconStatic = false,
  isValueLabelVisible = true,
  valueLabelTranslationKey = 'app.common.verticalSlider.sideLabelDrag_html',
  unit = '',
  labelTextStyle,
  disableValueLabelStyles = false,
  setShouldRecalculateSliderPosition,
  width = 110,
  height = 500,
  cursorSize = 20,
  colors = feelingSliderColorMap,
  ...look
}: VerticalSliderProps) {
  const scale = { minValue, maxValue, length: height - cursorSize }
  const offset = useSharedValue(valueToOffset(value, scale))
  const [position, setPosition] = useState((value - minValue) / (maxValue - minValue))
  const [isTouched, setIsTouched] = useState(false)
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(settling.current), [])

  const report = (reached: number) => {
    setPosition(reached / scale.length)
    onChange?.(offsetToValue(reached, scale))
  }
  const place = (newValue: number) => {
    const reached = valueToOffset(newValue, scale)
    offset.set(reached)
    setPosition(reached / scale.length)
  }
  const placeWhenLaidOut = () => {
    place(value)
    clearTimeout(settling.current)
    settling.current = setTimeout(() => setShouldRecalculateSliderPosition?.(), SETTLING_TIME)
  }

  const gesture = useSliderGesture({
    offset,
    length: scale.length,
    cursorSize,
    disabled,
    onTouch: (reached) => {
      setIsTouched(true)
      if (reached !== undefined) report(reached)
    },
    onMove: report,
  })
  const moveBySteps = (steps: number) => {
    const current = offsetToValue(position * scale.length, scale)
    const next = Math.min(Math.max(current + steps, minValue), maxValue)
    setIsTouched(true)
    place(next)
    onChange?.(next)
  }

  const color = cursorIconStatic ? WHITE : blendColors(colors, position)
  const mood = isTouched && !cursorIconStatic ? findCursorMood(cursorIconsSet, position) : undefined
  const valueText = I18n.t('app.common.verticalSlider.sideLabel', { value, unit }).trim()
  const largeStep = Math.max(1, Math.round((maxValue - minValue) / LARGE_STEPS))

  return (
    <VerticalSlider
      {...look}
      width={width}
      height={height}
      cursorSize={cursorSize}
      colors={colors}
      offset={offset}
      gesture={gesture}
      onLayout={placeWhenLaidOut}
      accessibility={{
        accessible: true,
        role: 'slider',
        'aria-label': accessibilityLabel,
        'aria-disabled': disabled,
        'aria-valuemin': minValue,
        'aria-valuemax': maxValue,
        'aria-valuenow': value,
        'aria-valuetext': valueText,
        ...(!disabled && adjustable(largeStep, moveBySteps)),
      }}
      cursor={<SliderCursor size={cursorSize} mood={mood} color={color} />}
      valueLabel={
        isValueLabelVisible && (
          <LocalisedText
            translationKey={valueLabelTranslationKey}
            options={{ value, unit }}
            style={!disableValueLabelStyles && [styles.valueLabel, { color }, labelTextStyle]}
          />
        )
      }
    />
  )
}

const styles = {
  valueLabel: { fontFamily: RoundSansFont.bold, fontSize: textSize(18) },
}
