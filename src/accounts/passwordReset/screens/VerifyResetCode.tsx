import { StyleSheet } from 'react-native'

import { TextLink } from '@/ui/buttons/TextLink'
import { Spacing } from '@/ui/theme/spacing'
import { ResetCodeForm } from '../components/ResetCodeForm'
import { StepFrame } from './StepFrame'

type Props = {
  email: string
  isChecking: boolean
  onConfirm: (resetCode: string) => void
  onResend: () => void
  onNeedHelp: () => void
}

/** Where the user types the code that came by e-mail. */
export const VerifyResetCode = ({ email, isChecking, onConfirm, onResend, onNeedHelp }: Props) => (
  <StepFrame
    title="app.login.resetPassword.title"
    description="app.login.verifyCode.description"
    options={{ email }}
  >
    <TextLink
      onPress={onResend}
      title="app.login.verifyCode.descriptionParagraph.second"
      typography="hyperlinkBold"
    />
    <ResetCodeForm
      placeholder="app.login.verifyCode.code"
      buttonTitle="app.login.verifyCode.confirmCode"
      isBusy={isChecking}
      onSubmit={onConfirm}
    />
    <TextLink
      onPress={onNeedHelp}
      style={styles.help}
      title="app.login.verifyCode.needHelp"
      typography="hyperlinkBold"
    />
  </StepFrame>
)

const styles = StyleSheet.create({ help: { marginTop: Spacing.s } })
