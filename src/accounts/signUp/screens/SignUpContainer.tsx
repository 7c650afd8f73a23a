import { useNavigation } from '@react-navigation/core'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { getSelectedTerritory } from '@/i18n/selectors'
import { getTimezone } from '@/platform/device'
import { getIsProgramInvitePending } from '@/programmes/selectors'
import { returnToSignIn } from '../../authentication/returnToSignIn'
import { signupRequest } from '../requests'
import { SignUp } from './SignUp'
import type { SignUpForm } from './SignUp'

const openSelectSignUp = () => globalNavigate(Route.OnboardingSelectSignUp)

export function SignUpContainer() {
  useScreenTracking()
  const navigation = useNavigation()
  const isInvitePending = useSelector(getIsProgramInvitePending)
  const territory = useSelector(getSelectedTerritory)
  const dispatch = useDispatch()
  useCustomHardwareBackButton({
    onBackEvent: isInvitePending ? openSelectSignUp : navigation.goBack,
  })

  const signUp = ({ privacyPolicy, eula, emailSubscription, ...account }: SignUpForm) =>
    dispatch(
      signupRequest({
        ...account,
        isPrivacyPolicyConfirmed: privacyPolicy,
        isEULAConfirmed: eula,
        isEmailSubscriptionConfirmed: emailSubscription,
        territory,
        timezone: getTimezone(),
      }),
    )
  return <SignUp onSignIn={returnToSignIn} onSubmit={signUp} />
}
