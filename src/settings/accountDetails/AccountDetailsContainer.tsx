import { useDispatch, useSelector } from 'react-redux'

import { submitUserProfileRequest } from '@/accounts/profile/requests'
import { getUserEmail, getUserFirstName, getUserLastName } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useDropScreenBeneath } from '@/core/navigation/useDropScreenBeneath'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { accountChange } from './accountChange'
import type { AccountDetails as Values } from './accountChange'
import { AccountDetails } from './AccountDetails'

export function AccountDetailsContainer() {
  useScreenTracking()
  useDropScreenBeneath(Route.SettingsPersonalDetailsSecurity)
  const known = {
    firstName: useSelector(getUserFirstName),
    lastName: useSelector(getUserLastName),
    userEmail: useSelector(getUserEmail),
  }
  const [isSaving, beginSaving] = useUnderWay()
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()

  const save = (typed: Values) => {
    const properties = {
      'First Name': typed.firstName,
      'Last Name': typed.lastName,
      Email: typed.userEmail,
    }
    trackEvent('submittedSettingsAccountDetails', properties)
    dispatch(
      submitUserProfileRequest({
        ...accountChange(typed, known),
        ...beginSaving(),
        nextScreen: Route.SettingsRoot,
        oldEmail: known.userEmail,
        isProfileCompleted: true,
      }),
    )
  }
  return <AccountDetails isSaving={isSaving} known={known} onClose={globalGoBack} onSubmit={save} />
}
