import { StyleSheet, TouchableOpacity } from 'react-native'

import { TextLink } from '@/ui/buttons/TextLink'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { ResetCodeForm } from '../components/ResetCodeForm'

const texts = 'app.settings.resetPassword.verifyCode'

type Props = {
  email: string
  isChecking: boolean
  onConfirm: (resetCode: string) => void
  onResend: () => void
  onWrongEmail: () => void
}

export const VerifyCode = ({ email, isChecking, onConfirm, onResend, onWrongEmail }: Props) => (
  <SettingsPage>
    <TouchableOpacity accessibilityRole="button" onPress={onResend}>
      <LocalisedText
        translationKey={`${texts}.title_html`}
        options={{ email }}
        typography="description"
      />
    </TouchableOpacity>
    <ResetCodeForm
      placeholder={`${texts}.placeholder`}
      buttonTitle={`${texts}.confirm`}
      isBusy={isChecking}
      onSubmit={onConfirm}
    />
    <TextLink onPress={onWrongEmail} style={styles.link} title={`${texts}.wrongEmail`} />
  </SettingsPage>
)

const styles = StyleSheet.create({ link: { marginTop: Spacing.xxl } })
