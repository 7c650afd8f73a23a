import type { StyleProp, ViewStyle } from 'react-native'

import { OptionBox } from '../../components/OptionBox'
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

export const AnswerBox = ({ answer, selectedAnswer, onSelectAnswer, ...box }: Props) => (
  <OptionBox
    {...box}
    isSelected={selectedAnswer === answer.value}
    onPress={() => onSelectAnswer(answer.value)}
  />
)
