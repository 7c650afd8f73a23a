import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'

import { useTrackedShowing } from '@/core/analytics/useTrackedShowing'
import { setCurrentModal } from '@/core/modals/actions'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { CheckBox } from '@/ui/inputs/CheckBox'
import { Markdown } from '@/ui/markdown/Markdown'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem, vrem } from '@/ui/theme/units'

export type ConsentFormProps = { consentMessage?: string; onPress: () => void }

/** What a programme asks consent to, and the two answers. */
export function ConsentForm({ consentMessage, onPress }: ConsentFormProps) {
  const [isConfirmed, setIsConfirmed] = useState(false)
  const dispatch = useDispatch()
  useTrackedShowing('ConsentToProgramModal')

  return (
    <>
      <LocalisedText
        translationKey="app.onboarding.participationConsent.message"
        typography="description"
        marginBottom={rem(20)}
        testID="ConsentMessageText"
      />
      <Markdown markdownBody={consentMessage} />
      <View style={styles.confirmation}>
        <CheckBox isActive={isConfirmed} onPress={() => setIsConfirmed(!isConfirmed)}>
          <LocalisedText
            translationKey="app.onboarding.participationConsent.confirm"
            typography="smallDescription"
          />
        </CheckBox>
      </View>
      <PrimaryButton
        externalStyles={styles.participate}
        isActive={isConfirmed}
        onPress={onPress}
        title="app.onboarding.participationConsent.participate"
      />
      <TextLink
        onPress={() => dispatch(setCurrentModal('DECLINE_PROGRAM_PARTICIPATION_MODAL'))}
        role="button"
        title="app.onboarding.participationConsent.decline"
      />
    </>
  )
}

const styles = StyleSheet.create({
  confirmation: { marginTop: rem(10) },
  participate: { alignSelf: 'center', marginTop: vrem(20), marginBottom: vrem(10) },
})
