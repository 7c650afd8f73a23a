import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { ButtonRow } from '@/ui/buttons/ButtonRow'
import { Spacing } from '@/ui/theme/spacing'

type Props = {
  onBackPress: () => void
  onNextPress: () => void
  onCancelPress: () => void
  isBusy: boolean
  isNextButtonActive: boolean
  nextButtonText?: TranslationKey
}

/** The foot of every step. */
export const MedicationNavigator = ({ isBusy, ...props }: Props) => (
  <View style={styles.foot} testID="medicationNavigation">
    <ButtonRow
      back={{
        title: 'app.mycare.addMedication.navigation.back',
        onPress: props.onBackPress,
        isActive: !isBusy,
        isRepeatable: true,
        testID: 'BackButton',
      }}
      forward={{
        title: props.nextButtonText ?? 'app.mycare.addMedication.navigation.next',
        onPress: props.onNextPress,
        isActive: !isBusy && props.isNextButtonActive,
        isLoading: isBusy,
        testID: 'NextButton',
      }}
      link={{
        title: 'app.mycare.addMedication.navigation.cancel',
        onPress: props.onCancelPress,
        disabled: isBusy,
        testID: 'CancelButton',
      }}
    />
  </View>
)

const styles = StyleSheet.create({ foot: { marginBottom: Spacing.s } })
