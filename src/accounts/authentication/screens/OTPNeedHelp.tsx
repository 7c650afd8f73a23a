import Mail from 'lucide-react-native/icons/mail'
import MessageCircle from 'lucide-react-native/icons/message-circle'
import { StyleSheet } from 'react-native'

import { OptionCard } from '@/ui/buttons/OptionCard'
import { CardBadge } from '@/ui/cards/CardBadge'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { AccountStep } from '../../components/AccountStep'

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
      picture={<CardBadge Icon={MessageCircle} />}
      testID="contactButton"
      title="app.onboarding.needHelp.contactButton"
    />
    <OptionCard
      isLoading={isSending}
      onPress={onSendToEmail}
      picture={<CardBadge Icon={Mail} />}
      testID="emailOTPButton"
      title="app.onboarding.needHelp.emailButton"
    />
  </AccountStep>
)

const styles = StyleSheet.create({
  content: { gap: VerticalSpacing.m, paddingVertical: VerticalSpacing.xxl },
})
