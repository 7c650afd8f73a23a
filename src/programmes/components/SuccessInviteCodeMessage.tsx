import { StyleSheet, View } from 'react-native'

import { useTrackedShowing } from '@/core/analytics/useTrackedShowing'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { InvitationPicture } from '@/ui/pictures/InvitationPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = { programName?: string; onPress: () => void; isModal?: boolean }

/** Tells which programme invites the user: in a modal, or as a step of the sign-up. */
export function SuccessInviteCodeMessage({ programName = '', onPress, isModal }: Props) {
  useTrackedShowing('InviteToProgramModal')
  const next = {
    onPress,
    testID: 'successCodeNext',
    title: 'app.onboarding.inviteCode.success.next',
  } as const

  return (
    <View style={styles.message}>
      <InvitationPicture size={rem(150)} />
      <LocalisedText
        translationKey="app.onboarding.inviteCode.success.title"
        typography="h1"
        role="heading"
        textAlign="center"
      />
      <LocalisedText
        translationKey="app.onboarding.inviteCode.success.subtitle_html"
        options={{ programName }}
        typography={isModal ? 'descriptionDark' : 'descriptionSemiBold'}
        testID={programName}
        textAlign="center"
      />
      <LocalisedText
        translationKey={
          isModal
            ? 'app.settings.inviteCode.successModalDescription'
            : 'app.onboarding.inviteCode.success.description'
        }
        typography={isModal ? 'descriptionLight' : 'description'}
        textAlign="center"
      />
      {isModal ? <ModalButtons button={next} /> : <PrimaryButton {...next} />}
    </View>
  )
}

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: VerticalSpacing.m } })
