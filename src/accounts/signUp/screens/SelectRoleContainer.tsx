import { useNavigation, useRoute } from '@react-navigation/core'
import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from '../../../core/analytics/actions'
import { useScreenTracking } from '../../../core/analytics/useScreenTracking'
import { Route } from '../../../core/navigation/routes'
import { useCustomHardwareBackButton } from '../../../core/navigation/useCustomHardwareBackButton'
import { logUserOut } from '../../authentication/actions'
import { returnToSignIn } from '../../authentication/returnToSignIn'
import { submitUserSelectedRole } from '../../user/actions'
import type { UserRole } from '../../user/types'
import { SelectRole } from './SelectRole'

export function SelectRoleContainer() {
  useScreenTracking(Route.SelectRole)
  const navigation = useNavigation()
  const { isInviteFlow } = (useRoute().params ?? {}) as { isInviteFlow?: boolean }
  const dispatch = useDispatch()

  useCustomHardwareBackButton({
    onBackEvent: () => {
      // A signed-in user can't use the app without a role: the only way back is out.
      if (isInviteFlow) dispatch(logUserOut())
      else if (navigation.canGoBack()) navigation.goBack()
      else returnToSignIn()
    },
  })

  const select = (role: UserRole) => {
    const eventName = 'submittedUserProfileSelectedRole'
    dispatch(trackMixpanelEvent({ eventName, properties: { 'User Role': role } }))
    dispatch(submitUserSelectedRole(role))
  }
  return <SelectRole onSelect={select} />
}
