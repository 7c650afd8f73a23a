import Mail from 'lucide-react-native/icons/mail'
import MessageCircle from 'lucide-react-native/icons/message-circle'
import { StyleSheet, View } from 'react-native'

import { OptionCard } from '@/ui/buttons/OptionCard'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { AccountStep } from '../../components/AccountStep'

const Circle = ({ Icon }: { Icon: typeof Mail }) => (
  <View style={styles.circle}>
    <Icon color={appColors.primary_plum} size={rem(20)} />
  </View>
)

type Props = { isSending: boolean; onContact: () => void; onSendToEmail: () => void }

/** For a user whom the code does not reach by phone. */
export const OTPNeedHelp = ({ isSending, onContact, onSendToEmail }: Props) => (
  <AccountStep containerStyles={styles.content} testID="emailOTPScreen">
    <LocalisedText
      translationKey="app.onboarding.needHelp.description"
      typography="description"
      marginBottom={VerticalSpacing.s}
    />
    <OptionCard
      onPress={onContact}
      picture={<Circle Icon={MessageCircle} />}
      testID="contactButton"
      title="app.onboarding.needHelp.contactButton"
    />
    <OptionCard
      isLoading={isSending}
      onPress={onSendToEmail}
      picture={<Circle Icon={Mail} />}
      testID="emailOTPButton"
      title="app.onboarding.needHelp.emailButton"
    />
  </AccountStep>
)

const styles = StyleSheet.create({
  content: { gap: VerticalSpacing.m, paddingVertical: VerticalSpacing.xxl },
  circle: {
    width: rem(36),
    height: rem(36),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.background_plum_1,
    borderRadius: rem(18),
  },
})
