/*
 * Fills a translation with the value and unit from the slider's context and shows it in the
 * cursor's colour.
 */
import { useContext } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '../text/LocalisedText'
import { RoundSansFont } from '../theme/fonts'
import { textSize } from '../theme/typography'
import { SliderStateContext } from './sliderState'

export type SliderValueLabelProps = {
  /** Its text may hold the placeholders `value` and `unit`. */
  valueLabelTranslationKey?: TranslationKey
  labelTextStyle?: StyleProp<TextStyle>
  /**
   * Drops the whole style, so labelTextStyle and the colour have no effect either.
   */
  disableValueLabelStyles?: boolean
}

/** The text that rides beside the cursor. */
export function SliderValueLabel({
  valueLabelTranslationKey = 'app.common.verticalSlider.sideLabelDrag_html',
  labelTextStyle,
  disableValueLabelStyles = false,
}: SliderValueLabelProps) {
  const { value, unit, color } = useContext(SliderStateContext)
  return (
    <LocalisedText
      translationKey={valueLabelTranslationKey}
      options={{ value, unit }}
      style={!disableValueLabelStyles && [look, { color }, labelTextStyle]}
    />
  )
}

/**
 * Declared below the component, which is fine because it is read only on render, after the module
 * has loaded.
 */
const look = { fontFamily: RoundSansFont.bold, fontSize: textSize(18) }
