import { useDispatch, useSelector } from 'react-redux'

import { trackMixpanelEvent } from '../../../core/analytics/actions'
import { useScreenTracking } from '../../../core/analytics/useScreenTracking'
import { globalNavigate } from '../../../core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '../../../core/navigation/routes'
import { useCustomHardwareBackButton } from '../../../core/navigation/useCustomHardwareBackButton'
import { clearProgramInvite } from '../../../programmes/actions'
import { getIsProgramInvitePending } from '../../../programmes/selectors'
import { returnToSignIn } from '../../authentication/returnToSignIn'
import { SelectSignUp } from './SelectSignUp'

const open = (screen: string) => globalNavigate(StackNavigatorRoute.Unauthenticated, { screen })

export function SelectSignUpContainer() {
  useScreenTracking()
  useCustomHardwareBackButton({ onBackEvent: returnToSignIn })
  const isInvitePending = useSelector(getIsProgramInvitePending)
  const dispatch = useDispatch()

  const signUpWithCode = () => {
    dispatch(trackMixpanelEvent({ eventName: 'signUpWithInviteCode' }))
    open(isInvitePending ? Route.OnboardingCodeSuccess : Route.ProgramInviteCode)
  }
  const signUpWithoutCode = () => {
    dispatch(trackMixpanelEvent({ eventName: 'signUpWithoutInviteCode' }))
    dispatch(clearProgramInvite())
    open(Route.SelectRole)
  }
  return <SelectSignUp onWithCode={signUpWithCode} onWithoutCode={signUpWithoutCode} />
}
