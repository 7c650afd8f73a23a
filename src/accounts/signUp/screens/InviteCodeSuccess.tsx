import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import {
  SuccessInviteCodeMessage,
  successNext,
} from '@/programmes/components/SuccessInviteCodeMessage'
import { getOnboardingCodeResponse } from '@/programmes/selectors'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { VerticalSpacing } from '@/ui/theme/spacing'

const openSignUp = () => globalNavigate(Route.SignUp)

/** Confirms a valid invite code, and leads on to the account. */
export function InviteCodeSuccess() {
  useScreenTracking()
  const { programData } = useSelector(getOnboardingCodeResponse)
  return (
    <ScreenContainer
      backgroundColor="background_plum_1"
      contentWrapperType="ScrollView"
      containerStyles={styles.content}
      testID="OnboardingCodeSuccessScreen"
    >
      <SuccessInviteCodeMessage programName={programData?.name} />
      <PrimaryButton {...successNext} onPress={openSignUp} />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: VerticalSpacing.xxl },
})
