import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { clearProgramInvite } from '@/programmes/actions'
import { getIsProgramInvitePending } from '@/programmes/selectors'
import { returnToSignIn } from '../../authentication/returnToSignIn'
import { SelectSignUp } from './SelectSignUp'

export function SelectSignUpContainer() {
  useScreenTracking()
  useCustomHardwareBackButton({ onBackEvent: returnToSignIn })
  const isInvitePending = useSelector(getIsProgramInvitePending)
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()

  const signUpWithCode = () => {
    trackEvent('signUpWithInviteCode')
    globalNavigate(isInvitePending ? Route.OnboardingCodeSuccess : Route.ProgramInviteCode)
  }
  const signUpWithoutCode = () => {
    trackEvent('signUpWithoutInviteCode')
    dispatch(clearProgramInvite())
    globalNavigate(Route.SelectRole)
  }
  return <SelectSignUp onWithCode={signUpWithCode} onWithoutCode={signUpWithoutCode} />
}
