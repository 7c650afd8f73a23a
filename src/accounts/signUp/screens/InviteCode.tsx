import { StyleSheet } from 'react-native'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { ProgramInviteCodeForm } from '@/programmes/components/ProgramInviteCodeForm'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { vrem } from '@/ui/theme/units'
import { AccountStep } from '../../components/AccountStep'

/** Where an invited user gives the code of the invitation. */
export function InviteCode() {
  useScreenTracking()
  return (
    <AccountStep containerStyles={styles.content} testID="InviteCodeScreen">
      <LocalisedText
        translationKey="app.onboarding.inviteCode.inviteCodeMessage"
        typography="smallDescription"
        textAlign="center"
      />
      <ProgramInviteCodeForm />
    </AccountStep>
  )
}

const styles = StyleSheet.create({ content: { paddingVertical: vrem(40) } })
