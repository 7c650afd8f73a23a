import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { device } from '@/platform/device'
import { PressableCard } from '@/ui/cards/PressableCard'
import { InvitationPicture } from '@/ui/pictures/InvitationPicture'
import { StartJourneyPicture } from '@/ui/pictures/StartJourneyPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem, vrem } from '@/ui/theme/units'
import { AccountStep } from '../../components/AccountStep'

type CardProps = {
  icon: ReactNode
  title: TranslationKey
  description: TranslationKey
  onPress: () => void
}

const SelectSignUpCard = ({ icon, title, description, onPress }: CardProps) => (
  <PressableCard onPress={onPress} style={styles.card} testID="selectSignUpCard">
    <View style={styles.icon}>{icon}</View>
    <View style={styles.texts}>
      <LocalisedText
        translationKey={title}
        typography="descriptionSemiBold"
        textAlign="center"
        marginBottom={vrem(5)}
      />
      <LocalisedText
        translationKey={description}
        typography="extraSmallDescription"
        textAlign="center"
      />
    </View>
  </PressableCard>
)

type Props = { onWithCode: () => void; onWithoutCode: () => void }

/** The two ways to an account: by the invitation of a research programme, or without one. */
export const SelectSignUp = ({ onWithCode, onWithoutCode }: Props) => (
  <AccountStep containerStyles={styles.content} testID="OnboardingSelectSignUp">
    <SelectSignUpCard
      description="app.onboarding.selectSignUp.withCode.description"
      icon={<InvitationPicture size={rem(90)} />}
      onPress={onWithCode}
      title="app.onboarding.selectSignUp.withCode.title"
    />
    <SelectSignUpCard
      description="app.onboarding.selectSignUp.noCode.description"
      icon={<StartJourneyPicture size={rem(90)} />}
      onPress={onWithoutCode}
      title="app.onboarding.selectSignUp.noCode.title"
    />
  </AccountStep>
)

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: vrem(20), paddingVertical: vrem(40) },
  card: { width: device.isTablet ? rem(350) : '100%' },
  icon: { alignItems: 'center', padding: rem(20), backgroundColor: appColors.background_plum_2 },
  texts: { padding: rem(20) },
})
