import { Pressable, StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { AnswerOption, StepProps } from '../types'

export type AnswerProps = Pick<StepProps, 'selectedAnswer' | 'onSelectAnswer'> & {
  answer: AnswerOption
  disabled: boolean
}

type Props = AnswerProps & {
  text: string
  accessibilityLabel?: string
  style: StyleProp<ViewStyle>
}

/** What is pressed to choose an answer; it is filled while it is the chosen one. */
export function AnswerBox({
  answer,
  selectedAnswer,
  onSelectAnswer,
  text,
  style,
  ...pressable
}: Props) {
  const isSelected = selectedAnswer === answer.value
  return (
    <Pressable
      {...pressable}
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onSelectAnswer(answer.value)}
      style={[styles.box, isSelected && styles.selected, style]}
    >
      <LocalisedText
        verbatim={text}
        typography="description"
        color={isSelected ? 'primary_white' : 'primary_blue'}
        textAlign="center"
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    borderRadius: rem(12),
    borderCurve: 'continuous',
    borderWidth: 1,
    borderColor: appColors.border_gray_2,
    backgroundColor: appColors.background_white,
  },
  selected: { borderColor: appColors.primary_plum, backgroundColor: appColors.primary_plum },
})
