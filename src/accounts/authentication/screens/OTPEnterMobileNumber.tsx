import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { AccountStep } from '../../components/AccountStep'
import { PhoneNumberInput } from '../components/PhoneNumberInput'

type Props = {
  isSending: boolean
  onSendCode: (phoneNumber: string) => void
  onNeedHelp: () => void
}

/** Where the user gives the phone number that the one-time code goes to. */
export function OTPEnterMobileNumber({ isSending, onSendCode, onNeedHelp }: Props) {
  const [phoneNumber, setPhoneNumber] = useState<string | null>(null)
  const sendCode = () => {
    if (phoneNumber && !isSending) onSendCode(phoneNumber)
  }

  return (
    <AccountStep containerStyles={styles.content} testID="OTPEnterMobileScreen">
      <LocalisedText
        translationKey="app.onboarding.OTPEnterMobileNumber.description"
        typography="description"
      />
      <PhoneNumberInput onChange={setPhoneNumber} onSubmit={sendCode} />
      <TextLink
        color="primary_plum"
        icon={<CircleQuestionMark color={appColors.primary_plum} size={rem(18)} />}
        onPress={onNeedHelp}
        style={styles.help}
        testID="needHelpButton"
        title="app.onboarding.OTPEnterMobileNumber.help"
      />
      <PrimaryButton
        isActive={!!phoneNumber && !isSending}
        isLoading={isSending}
        onPress={sendCode}
        testID="sendCode"
        title="app.onboarding.OTPEnterMobileNumber.button"
      />
    </AccountStep>
  )
}

const styles = StyleSheet.create({
  content: { paddingVertical: VerticalSpacing.xxl },
  help: { alignSelf: 'flex-end', marginTop: VerticalSpacing.s },
})
