import { useState } from 'react'
import { useSharedValue } from 'react-native-reanimated'

import { I18n } from '@/i18n/I18n'
import { useLatestCallback } from '../hooks/useLatestCallback'
import { feelingSliderColorMap } from '../theme/gradeColors'
import { findCursorMood } from './cursorIcons'
import type { CursorIconsSet } from './cursorIcons'
import { blendColors } from './sliderColors'
import { offsetToValue, valueToOffset } from './sliderScale'
import { SliderStateContext } from './sliderState'
import { useSliderGesture } from './useSliderGesture'
import { VerticalSlider } from './VerticalSlider'
import type { VerticalSliderProps } from './VerticalSlider'

const WHITE = 'rgb(255, 255, 255)'

type Inner = 'offset' | 'gesture' | 'moveBySteps' | 'onLayout' | 'accessibilityLabel'

type Props = Partial<Omit<VerticalSliderProps, Inner>> &
  Pick<VerticalSliderProps, 'accessibilityLabel'> & {
    /** Held by the caller. It places the cursor when the slider is laid out, and fills its label. */
    value?: number
    unit?: string
    /** What a screen reader says of the value, where that is more than the number. */
    valueText?: string
    /** Called with each new whole value, many times while the cursor is dragged. */
    onChange?: (value: number) => void
    /** Which faces the cursor shows. */
    cursorIconsSet?: CursorIconsSet
    /** The cursor stays white, without a face. */
    cursorIconStatic?: boolean
  }

/** A line on which a round cursor is dragged, or sent by a touch, to choose a whole number. */
export function VerticalSliderContainer({
  minValue = -1,
  maxValue = 1,
  value = 0,
  unit = '',
  valueText = I18n.t('app.common.verticalSlider.sideLabel', { value, unit }).trim(),
  onChange,
  disabled = false,
  cursorIconsSet = 'feelings',
  cursorIconStatic = false,
  width = 110,
  height = 500,
  cursorSize = 20,
  colors = feelingSliderColorMap,
  ...look
}: Props) {
  const scale = { minValue, maxValue, length: height - cursorSize }
  const offset = useSharedValue(valueToOffset(value, scale))
  const [position, setPosition] = useState((value - minValue) / (maxValue - minValue))
  const [isTouched, setIsTouched] = useState(false)

  const report = (reached: number) => {
    setPosition(reached / scale.length)
    onChange?.(offsetToValue(reached, scale))
  }
  const place = (newValue: number) => {
    const reached = valueToOffset(newValue, scale)
    offset.set(reached)
    setPosition(reached / scale.length)
  }
  const placeWhenLaidOut = useLatestCallback(() => place(value))
  const moveBySteps = useLatestCallback((steps: number) => {
    const current = offsetToValue(position * scale.length, scale)
    const next = Math.min(Math.max(current + steps, minValue), maxValue)
    setIsTouched(true)
    place(next)
    onChange?.(next)
  })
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

  const state = {
    value,
    unit,
    valueText,
    color: cursorIconStatic ? WHITE : blendColors(colors, position),
    mood: isTouched && !cursorIconStatic ? findCursorMood(cursorIconsSet, position) : undefined,
  }
  return (
    <SliderStateContext value={state}>
      <VerticalSlider
        {...look}
        minValue={minValue}
        maxValue={maxValue}
        disabled={disabled}
        width={width}
        height={height}
        cursorSize={cursorSize}
        colors={colors}
        offset={offset}
        gesture={gesture}
        moveBySteps={moveBySteps}
        onLayout={placeWhenLaidOut}
      />
    </SliderStateContext>
  )
}
