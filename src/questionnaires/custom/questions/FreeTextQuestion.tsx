import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { defaultScrollPadding } from '@/ui/theme/spacing'
import { pageStyles } from '../components/ScrollingPage'
import { toAnswerText } from '../formAnswer'
import { QuestionTitle } from './QuestionTitle'
import type { QuestionProps } from './types'

export const FreeTextQuestion = (props: QuestionProps) => (
  <KeyboardAwareScrollView
    bottomOffset={defaultScrollPadding}
    contentContainerStyle={pageStyles.content}
    keyboardShouldPersistTaps="handled"
  >
    <QuestionTitle title={props.questionTitle} />
    <CustomTextInput
      accessibilityLabel={props.questionTitle}
      placeholder="app.questionnaire.custom.freeTextQuestionnaire.inputPlaceholder"
      autoCapitalize="sentences"
      multiline
      maxInputHeightThreshold={150}
      value={toAnswerText(props.questionAnswer) ?? ''}
      editable={!props.isBusy}
      onChangeText={(value) => props.setQuestionAnswer({ value })}
      testID="CustomQuestionnaireFreeText"
    />
  </KeyboardAwareScrollView>
)
