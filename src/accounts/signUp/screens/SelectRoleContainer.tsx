import { useDispatch } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { Route } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { userAskedToSignOut } from '@/core/signIn/actions'
import { returnToSignIn } from '../../authentication/returnToSignIn'
import { submitUserSelectedRole } from '../../user/actions'
import type { UserRole } from '../../user/types'
import { SelectRole } from './SelectRole'

export function SelectRoleContainer({
  navigation,
  route,
}: ScreenProps<'Select your role' | 'SelectRoleInviteFlow'>) {
  useScreenTracking(Route.SelectRole)
  const { isInviteFlow } = route.params ?? {}
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()

  useCustomHardwareBackButton({
    onBackEvent: () => {
      // A signed-in user can't use the app without a role: the only way back is out.
      if (isInviteFlow) dispatch(userAskedToSignOut())
      else if (navigation.canGoBack()) navigation.goBack()
      else returnToSignIn()
    },
  })

  const select = (role: UserRole) => {
    trackEvent('submittedUserProfileSelectedRole', { 'User Role': role })
    dispatch(submitUserSelectedRole(role))
  }
  return <SelectRole onSelect={select} />
}
