import MailCheck from 'lucide-react-native/icons/mail-check'
import MessageCircle from 'lucide-react-native/icons/message-circle'
import Smartphone from 'lucide-react-native/icons/smartphone'
import { StyleSheet, View } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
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
  const Picture = isVerifyViaEmail ? MailCheck : Smartphone

  return (
    <AccountStep containerStyles={styles.content}>
      <View style={styles.picture}>
        <Picture color={appColors.primary_plum} size={rem(56)} strokeWidth={1.5} />
      </View>
      <LocalisedText
        translationKey="app.login.OTPReverifyAccount.description1"
        typography="descriptionSemiBold"
        textAlign="center"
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
        isLoading={isSending}
        onPress={() => {
          if (!isSending) props.onSendCode()
        }}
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
  picture: {
    width: rem(120),
    height: rem(120),
    borderRadius: rem(60),
    marginBottom: VerticalSpacing.xl,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.background_white,
    ...elevationShadowStyle(6, appColors.primary_purple),
  },
  link: { marginTop: VerticalSpacing.m },
})
