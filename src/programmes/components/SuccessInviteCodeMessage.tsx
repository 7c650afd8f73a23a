import { StyleSheet, View } from 'react-native'

import { useTrackedShowing } from '@/core/analytics/useTrackedShowing'
import { InvitationPicture } from '@/ui/pictures/InvitationPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = { programName?: string; isModal?: boolean }

export const successNext = {
  testID: 'successCodeNext',
  title: 'app.onboarding.inviteCode.success.next',
} as const

/** Tells which programme invites the user: in a modal, or as a step of the sign-up. */
export function SuccessInviteCodeMessage({ programName = '', isModal }: Props) {
  useTrackedShowing('InviteToProgramModal')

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
    </View>
  )
}

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: VerticalSpacing.m } })
