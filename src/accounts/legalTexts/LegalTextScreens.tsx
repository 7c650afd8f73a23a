import { StatusBar, StyleSheet, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { LegalText } from './LegalText'
import type { LegalTextName } from './legalTexts'

const LegalTextScreen = ({ name }: { name: LegalTextName }) => (
  <View style={styles.page}>
    <StatusBar barStyle="dark-content" />
    <LegalText name={name} textStyle={styles.text} />
  </View>
)

export const PrivacyPolicyScreen = () => <LegalTextScreen name="privacyPolicy" />
export const EulaScreen = () => <LegalTextScreen name="eula" />
export const TermsAndConditionsScreen = () => <LegalTextScreen name="termsAndConditions" />

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.background_white },
  text: { paddingHorizontal: Spacing.screenX, paddingTop: VerticalSpacing.l },
})
