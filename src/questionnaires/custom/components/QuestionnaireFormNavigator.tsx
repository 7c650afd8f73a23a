import { StyleSheet, View } from 'react-native'

import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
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
  <View style={styles.controls}>
    <View style={styles.row}>
      <OutlineButton
        title={`${texts}.back`}
        isActive={!isBusy && props.currentQuestionIndex > 0}
        isPressThrottled={false}
        onPress={props.onBackPress}
        externalStyles={styles.half}
        testID="BackButton"
      />
      <PrimaryButton
        title={`${texts}.next`}
        isActive={!isBusy && (!props.isRequired || props.questionAnswer.value !== null)}
        isLoading={isBusy}
        isPressThrottled={false}
        onPress={props.onNextPress}
        externalStyles={styles.half}
        testID="NextButton"
      />
    </View>
    <TextLink
      title={`${texts}.save`}
      role="button"
      disabled={isBusy}
      onPress={props.onSavePress}
      testID="SaveAndExitButton"
    />
  </View>
)

const styles = StyleSheet.create({
  controls: { gap: Spacing.xs, paddingHorizontal: Spacing.xl, paddingVertical: Spacing.s },
  row: { flexDirection: 'row', gap: Spacing.s },
  half: { flex: 1, minWidth: 0, marginTop: 0, alignSelf: 'stretch' },
})
