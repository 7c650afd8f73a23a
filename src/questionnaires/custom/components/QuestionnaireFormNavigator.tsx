import { StyleSheet } from 'react-native'

import { ButtonRow } from '@/ui/buttons/ButtonRow'
import { Spacing } from '@/ui/theme/spacing'
import type { QuestionAnswer } from '../types'

const texts = 'app.questionnaire.custom.stepper'

type Props = {
  onBackPress: () => void
  onNextPress: () => void
  onSavePress: () => void
  isBusy: boolean
  currentQuestionIndex: number
  questionAnswer: QuestionAnswer
  isRequired: boolean
}

export const QuestionnaireFormNavigator = ({ isBusy, ...props }: Props) => (
  <ButtonRow
    back={{
      title: `${texts}.back`,
      isActive: !isBusy && props.currentQuestionIndex > 0,
      isRepeatable: true,
      onPress: props.onBackPress,
      testID: 'BackButton',
    }}
    forward={{
      title: `${texts}.next`,
      isActive: !isBusy && (!props.isRequired || props.questionAnswer.value !== null),
      isLoading: isBusy,
      onPress: props.onNextPress,
      testID: 'NextButton',
    }}
    link={{
      title: `${texts}.save`,
      disabled: isBusy,
      onPress: props.onSavePress,
      testID: 'SaveAndExitButton',
    }}
    style={styles.controls}
  />
)

const styles = StyleSheet.create({
  controls: { marginTop: 0, paddingHorizontal: Spacing.xl, paddingVertical: Spacing.s },
})
