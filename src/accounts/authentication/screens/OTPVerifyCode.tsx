import Mail from 'lucide-react-native/icons/mail'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { useTimeout } from '@/ui/hooks/useTimeout'
import { CODE_LENGTH, OTPCodeInput } from '@/ui/inputs/OTPCodeInput'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { AccountStep } from '../../components/AccountStep'
import { OTPCodeRequestRateLimitingError } from '../components/OTPCodeRequestRateLimitingError'

const RESEND_PAUSE = 2000

type Props = {
  /** The address or the number to which the code went. */
  sentTo: string
  isCodeWrong: boolean
  /** Too many codes were asked for. */
  isRateLimited: boolean
  isSending: boolean
  isChecking: boolean
  onConfirm: (code: string) => void
  onResend: () => void
  onContact: () => void
  /** Leads back to where the number was given. */
  onChangeAddress?: () => void
}

/** Where the user types the one-time code that ends every sign-in. */
export function OTPVerifyCode(props: Props) {
  const { sentTo, isCodeWrong, isRateLimited, onConfirm, onResend, onContact } = props
  const [code, setCode] = useState('')
  const [isResendLocked, setIsResendLocked] = useState(false)

  const canResend = !isRateLimited && !props.isSending && !isResendLocked
  useTimeout(() => setIsResendLocked(false), RESEND_PAUSE, isResendLocked)

  const resend = () => {
    setIsResendLocked(true)
    onResend()
  }

  return (
    <AccountStep containerStyles={styles.content} testID="OTPVerifyCodeScreen">
      <LocalisedText
        translationKey="app.onboarding.OTPVerifyCode.description"
        options={{ userDetail: sentTo }}
        typography="description"
        textAlign="center"
      />
      {props.onChangeAddress && (
        <TextLink
          color="primary_plum"
          onPress={props.onChangeAddress}
          title="app.onboarding.OTPVerifyCode.editButton"
          typography="hyperlink"
        />
      )}
      <OTPCodeInput error={isCodeWrong} setValue={setCode} value={code} />
      {isRateLimited && <OTPCodeRequestRateLimitingError />}
      <View style={styles.links}>
        <TextLink
          color={canResend ? 'primary_plum' : 'primary_plumOpaque'}
          disabled={!canResend}
          onPress={resend}
          style={isRateLimited && styles.dimmed}
          title="app.onboarding.OTPVerifyCode.resend"
          typography="smallHyperlink"
        />
        <TextLink
          color="primary_plum"
          icon={<Mail color={appColors.primary_plum} size={rem(18)} />}
          onPress={onContact}
          title="app.onboarding.OTPVerifyCode.contact"
          typography="smallHyperlink"
        />
      </View>
      <PrimaryButton
        isActive={code.length === CODE_LENGTH && !props.isChecking}
        isLoading={props.isChecking}
        onPress={() => onConfirm(code)}
        testID="verifyCode"
        title="app.onboarding.OTPVerifyCode.button"
      />
    </AccountStep>
  )
}

const styles = StyleSheet.create({
  content: { paddingVertical: VerticalSpacing.xxl },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginTop: VerticalSpacing.l,
  },
  dimmed: { opacity: 0.5 },
})
