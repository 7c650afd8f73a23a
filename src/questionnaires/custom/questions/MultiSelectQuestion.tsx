import { View } from 'react-native'

import { CheckBox } from '@/ui/inputs/CheckBox'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { ScrollingPage } from '../components/ScrollingPage'
import { toAnswerText } from '../formAnswer'
import { readSelection, toggleSelection } from '../selection'
import type { CustomQuestionnaireAnswerOption } from '../types'
import { QuestionTitle } from './QuestionTitle'
import type { QuestionProps } from './types'

type Props = QuestionProps & { answers: CustomQuestionnaireAnswerOption[] }

export function MultiSelectQuestion({ answers, questionAnswer, ...props }: Props) {
  const values = answers.map(({ value }) => String(value))
  const selection = readSelection(toAnswerText(questionAnswer), values)
  return (
    <ScrollingPage>
      <QuestionTitle
        title={props.questionTitle}
        instruction="app.questionnaire.custom.selectionTypeMultiSelect"
      />
      <View style={{ gap: VerticalSpacing.xs }}>
        {values.map((value, place) => (
          <CheckBox
            key={place}
            isActive={selection.includes(value)}
            disabled={props.isBusy}
            onPress={() => props.setQuestionAnswer({ value: toggleSelection(selection, value) })}
            testID={value}
          >
            <LocalisedText verbatim={value || answers[place].label} typography="description" />
          </CheckBox>
        ))}
      </View>
    </ScrollingPage>
  )
}
