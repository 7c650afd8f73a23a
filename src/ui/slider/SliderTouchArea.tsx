/*
 * Wraps the drawn slider in a single accessible element with a role, a label and a value in words.
 * Value and text come from the context, so they stay current even when the memoised parent does
 * not render again. Requests to change the value leave through moveBySteps.
 */
import { useContext } from 'react'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

import { adjustable, valueInWords } from '@/platform/adjustable'
import { SliderStateContext } from './sliderState'

const LARGE_STEPS = 20

export type SliderTouchAreaProps = {
  /** What the slider asks for, as screen readers say it. */
  accessibilityLabel: string
  minValue: number
  maxValue: number
  disabled: boolean
  width: number
  moveBySteps: (steps: number) => void
  onLayout: () => void
}

/** The slider as screen readers and keys know it. */
export function SliderTouchArea({
  accessibilityLabel,
  minValue,
  maxValue,
  disabled,
  width,
  moveBySteps,
  onLayout,
  children,
}: PropsWithChildren<SliderTouchAreaProps>) {
  const { value, valueText } = useContext(SliderStateContext)
  // A range of 0 to 100 gives 5. A range of -1 to 1 rounds to 0 and is raised to 1, since a step
  // of 0 would move nothing.
  const largeStep = Math.max(1, Math.round((maxValue - minValue) / LARGE_STEPS))

  return (
    <View
      {...(!disabled && adjustable(largeStep, moveBySteps))}
      {...valueInWords(valueText, { value, min: minValue, max: maxValue })}
      accessible
      aria-disabled={disabled}
      aria-label={accessibilityLabel}
      onLayout={onLayout}
      role="slider"
      style={{ flex: 1, width, opacity: disabled ? 0.5 : 1 }}
      testID="verticalSlider"
    >
      {children}
    </View>
  )
}
