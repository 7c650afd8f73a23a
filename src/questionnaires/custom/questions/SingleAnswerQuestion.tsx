import { View } from 'react-native'

import { VerticalSpacing } from '@/ui/theme/spacing'
import { longBox, OptionBox } from '../../components/OptionBox'
import { ScrollingPage } from '../components/ScrollingPage'
import { toAnswerText } from '../formAnswer'
import type { CustomQuestionnaireAnswerOption } from '../types'
import { QuestionTitle } from './QuestionTitle'
import type { QuestionProps } from './types'

type Props = QuestionProps & { answers: CustomQuestionnaireAnswerOption[] }

export const SingleAnswerQuestion = ({ answers, questionAnswer, ...props }: Props) => (
  <ScrollingPage>
    <QuestionTitle
      title={props.questionTitle}
      instruction="app.questionnaire.custom.selectionTypeSingle"
    />
    <View role="radiogroup" style={{ gap: VerticalSpacing.s }}>
      {answers.map((option, place) => {
        const isSelected = toAnswerText(option) === toAnswerText(questionAnswer)
        return (
          <OptionBox
            key={place}
            text={option.label}
            isSelected={isSelected}
            typography={isSelected ? 'descriptionSemiBold' : 'description'}
            disabled={props.isBusy}
            onPress={() => props.setQuestionAnswer(option)}
            style={longBox}
            testID={`SingleSelectAnswer-${option.value}${isSelected ? '-selected' : ''}`}
          />
        )
      })}
    </View>
  </ScrollingPage>
)
