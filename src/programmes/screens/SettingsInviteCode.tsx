import { StyleSheet } from 'react-native'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { vrem } from '@/ui/theme/units'
import { ProgramInviteCodeForm } from '../components/ProgramInviteCodeForm'

export function SettingsInviteCode() {
  useScreenTracking()
  return (
    <ScreenContainer
      containerStyles={styles.page}
      contentWrapperType="KeyboardAwareScrollView"
      testID="InviteCodeScreen"
    >
      <LocalisedText
        translationKey="app.settings.inviteCode.title"
        typography="description"
        textAlign="center"
      />
      <ProgramInviteCodeForm />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ page: { paddingVertical: vrem(40) } })
