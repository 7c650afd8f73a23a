import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { InvitationPicture } from '@/ui/pictures/InvitationPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = { programName?: string; onPress: () => void }

/** Tells a new user which programme the invite code belongs to. */
export function SuccessInviteCodeMessage({ programName, onPress }: Props) {
  const dispatch = useDispatch()

  useEffect(() => {
    dispatch(trackMixpanelEvent({ eventName: 'InviteToProgramModal' }))
  }, [dispatch])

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
        typography="descriptionSemiBold"
        textAlign="center"
      />
      <LocalisedText
        translationKey="app.onboarding.inviteCode.success.description"
        typography="description"
        textAlign="center"
      />
      <PrimaryButton
        onPress={onPress}
        testID="successCodeNext"
        title="app.onboarding.inviteCode.success.next"
      />
    </View>
  )
}

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: VerticalSpacing.m } })
