import { StyleSheet } from 'react-native'

import { useScreenTracking } from '../../../core/analytics/useScreenTracking'
import { ProgramInviteCodeForm } from '../../../programmes/components/ProgramInviteCodeForm'
import { ScreenContainer } from '../../../ui/screen/ScreenContainer'
import { LocalisedText } from '../../../ui/text/LocalisedText'
import { vrem } from '../../../ui/theme/units'

/** Where an invited user gives the code of the invitation. */
export function InviteCode() {
  useScreenTracking()
  return (
    <ScreenContainer
      backgroundColor="background_plum_1"
      statusBarBackgroundColor="background_white"
      contentWrapperType="KeyboardAwareScrollView"
      containerStyles={styles.content}
      testID="InviteCodeScreen"
    >
      <LocalisedText
        translationKey="app.onboarding.inviteCode.inviteCodeMessage"
        typography="smallDescription"
        textAlign="center"
      />
      <ProgramInviteCodeForm />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ content: { paddingVertical: vrem(40) } })
