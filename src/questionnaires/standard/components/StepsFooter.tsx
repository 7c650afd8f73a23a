import { StyleSheet } from 'react-native'

import { ButtonRow } from '@/ui/buttons/ButtonRow'
import { VerticalSpacing } from '@/ui/theme/spacing'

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
    <ButtonRow
      back={{
        title: 'app.general.back',
        isActive: !isLoading,
        isRepeatable: true,
        onPress: props.onBackPress,
      }}
      forward={{
        title: isLastStep ? 'app.general.submit' : 'app.general.next',
        isActive: isNextButtonActive && !isLoading,
        isLoading,
        backgroundColorNotActive: isLastStep ? 'primary_purple' : undefined,
        onPress: () => props.onNextPress(),
      }}
      link={onDismissPress && { title: 'app.questionnaire.general.save', onPress: onDismissPress }}
      style={styles.footer}
    />
  )
}

const styles = StyleSheet.create({
  // At the foot of the page, so that Next stays under the thumb from one question to the next.
  footer: { marginTop: 'auto', paddingTop: VerticalSpacing.xl },
})
