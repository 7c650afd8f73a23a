/*
 * Shows sliders in several configurations, each below a text that tells what it last reported.
 * Example plays the caller that holds the value: the slider reports a number to `take`, which
 * stores it, and the next render hands it back as `value`.
 */
import { useState } from 'react'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

import { VerticalSliderContainer } from '../slider/VerticalSliderContainer'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { rem, vrem } from '../theme/units'

/**
 * `value` only seeds the state. Range and size stand before the spread, so an example may override
 * them; value and onChange stand after it, so the state stays in charge. "Range" thus runs from 0
 * to 10 and starts at 5.
 */
function Example({ value = 50, ...props }: ComponentProps<typeof VerticalSliderContainer>) {
  const [current, setCurrent] = useState(value)
  // Only whether this is zero matters to the text: it says "untouched" until the first report,
  // then the current number.
  const [reports, setReports] = useState(0)
  const take = (next: number) => {
    setCurrent(next)
    setReports((count) => count + 1)
  }

  return (
    <View style={{ marginVertical: rem(24) }}>
      <LocalisedText
        verbatim={`${props.accessibilityLabel}: ${reports ? current : 'untouched'}`}
        textAlign="center"
        marginBottom={12}
      />
      <VerticalSliderContainer
        minValue={0}
        maxValue={100}
        height={vrem(380)}
        width={rem(200)}
        cursorSize={50}
        {...props}
        value={current}
        onChange={take}
      />
    </View>
  )
}

/**
 * Passed twice because the line's gradient is built from at least two colours; equal ends give an
 * even line.
 */
const PLUM = 'rgb(162,0,103)'

export const SliderSection = () => (
  <>
    <Example
      accessibilityLabel="Feeling"
      numberOfDegrees={5}
      unit="%"
      topLabelText="app.logs.feelingSeverity.topLabel"
      bottomLabelText="app.logs.feelingSeverity.bottomLabel"
      valueLabelTranslationKey="app.common.verticalSlider.sideLabel"
    />
    <Example
      accessibilityLabel="Health"
      width={rem(130)}
      height={vrem(340)}
      numberOfDegrees={10}
      unit="%"
      hideSliderLabels
      disableValueLabelStyles
    />
    <Example
      accessibilityLabel="Range"
      value={5}
      width={130}
      height={300}
      maxValue={10}
      numberOfDegrees={10}
      colors={[PLUM, PLUM]}
      topLabelText="10"
      bottomLabelText="{{0}} <b>"
      isValueLabelVisible={false}
      cursorIconStatic
    />
    <View style={{ backgroundColor: appColors.background_white }}>
      <Example accessibilityLabel="Closed" disabled height={200} />
    </View>
  </>
)
