import MessageCircle from 'lucide-react-native/icons/message-circle'
import { StyleSheet } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { MailCodePicture } from '@/ui/pictures/MailCodePicture'
import { PhoneCodePicture } from '@/ui/pictures/PhoneCodePicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { AccountStep } from '../../components/AccountStep'

type Props = {
  /** The code goes to the e-mail address, as the phone number was never verified. */
  isVerifyViaEmail: boolean
  email: string
  phoneNumber: string
  isSending: boolean
  onSendCode: () => void
  onContact: () => void
  onNeedHelp: () => void
}

/** Asks a returning user to prove the phone number or the address again. */
export function OTPReverifyAccount(props: Props) {
  const { isVerifyViaEmail, email, phoneNumber, isSending } = props
  const Picture = isVerifyViaEmail ? MailCodePicture : PhoneCodePicture

  return (
    <AccountStep containerStyles={styles.content}>
      <Picture size={rem(150)} />
      <LocalisedText
        translationKey="app.login.OTPReverifyAccount.description1"
        typography="descriptionSemiBold"
        textAlign="center"
        marginTop={VerticalSpacing.xl}
        marginBottom={VerticalSpacing.s}
      />
      {isVerifyViaEmail ? (
        <LocalisedText
          translationKey="app.login.OTPReverifyAccount.description2Email"
          options={{ email }}
          typography="description"
          textAlign="center"
        />
      ) : (
        <LocalisedText
          translationKey="app.login.OTPReverifyAccount.description2"
          options={{ phoneNumberEnd: phoneNumber.slice(-3) }}
          typography="description"
          textAlign="center"
        />
      )}
      <PrimaryButton
        isActive={!isSending}
        isLoading={isSending}
        onPress={props.onSendCode}
        testID="sendCodeButton"
        title="app.login.OTPReverifyAccount.button"
      />
      <TextLink
        icon={<MessageCircle color={appColors.primary_plum} size={rem(18)} />}
        onPress={isVerifyViaEmail ? props.onContact : props.onNeedHelp}
        style={styles.link}
        title={
          isVerifyViaEmail
            ? 'app.login.OTPReverifyAccount.contact'
            : 'app.login.OTPReverifyAccount.help'
        }
        typography="smallHyperlink"
        color="primary_plum"
      />
    </AccountStep>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: VerticalSpacing.xxxl },

  link: { marginTop: VerticalSpacing.m },
})
