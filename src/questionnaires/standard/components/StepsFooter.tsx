import { StyleSheet } from 'react-native'

import { VerticalSpacing } from '@/ui/theme/spacing'
import { StepButtons } from '../../components/StepButtons'

type Props = {
  onNextPress: () => void
  onBackPress: () => void
  onDismissPress?: () => void
  isLastStep?: boolean
  isLoading?: boolean
  isNextButtonActive?: boolean
}

export function StepsFooter(props: Props) {
  const { isLastStep, isLoading = false, isNextButtonActive = true, onDismissPress } = props
  return (
    <StepButtons
      back={{ title: 'app.general.back', isActive: !isLoading, onPress: props.onBackPress }}
      next={{
        title: isLastStep ? 'app.general.submit' : 'app.general.next',
        isActive: isNextButtonActive && !isLoading,
        isLoading,
        backgroundColorNotActive: isLastStep ? 'primary_purple' : undefined,
        onPress: () => props.onNextPress(),
      }}
      save={onDismissPress && { title: 'app.questionnaire.general.save', onPress: onDismissPress }}
      style={styles.footer}
    />
  )
}

const styles = StyleSheet.create({
  // At the foot of the page, so that Next stays under the thumb from one question to the next.
  footer: { marginTop: 'auto', paddingTop: VerticalSpacing.xl },
})
