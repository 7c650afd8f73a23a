import { StyleSheet, View } from 'react-native'

import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'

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
    <View style={styles.footer}>
      <View style={styles.row}>
        <OutlineButton
          title="app.general.back"
          isActive={!isLoading}
          onPress={props.onBackPress}
          externalStyles={styles.button}
        />
        <PrimaryButton
          title={isLastStep ? 'app.general.submit' : 'app.general.next'}
          isActive={isNextButtonActive && !isLoading}
          isLoading={isLoading}
          backgroundColorNotActive={isLastStep ? 'primary_purple' : undefined}
          onPress={() => props.onNextPress()}
          externalStyles={styles.button}
        />
      </View>
      {onDismissPress && (
        <TextLink title="app.questionnaire.general.save" role="button" onPress={onDismissPress} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // At the foot of the page, so that Next stays under the thumb from one question to the next.
  footer: { marginTop: 'auto', paddingTop: VerticalSpacing.xl, gap: Spacing.xs },
  row: { flexDirection: 'row', gap: Spacing.s },
  button: { flex: 1, minWidth: 0, marginTop: 0, alignSelf: 'stretch' },
})
