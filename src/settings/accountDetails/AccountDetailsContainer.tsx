import { useState } from 'react'
import { useSelector } from 'react-redux'

import { useProfileSave } from '@/accounts/profile/useProfileSave'
import { getUserEmail, getUserFirstName, getUserLastName } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { accountChange } from './accountChange'
import type { AccountDetails as Values } from './accountChange'
import { AccountDetails } from './AccountDetails'

export function AccountDetailsContainer() {
  useScreenTracking()
  const [opening] = useState<Values>({
    firstName: useSelector(getUserFirstName),
    lastName: useSelector(getUserLastName),
    userEmail: useSelector(getUserEmail),
  })
  const { isSaving, saveProfile } = useProfileSave()
  const trackEvent = useTrackEvent()

  const save = (typed: Values) => {
    const properties = {
      'First Name': typed.firstName,
      'Last Name': typed.lastName,
      Email: typed.userEmail,
    }
    trackEvent('submittedSettingsAccountDetails', properties)
    saveProfile({
      ...accountChange(typed, opening),
      nextScreen: Route.SettingsRoot,
      oldEmail: opening.userEmail,
      isProfileCompleted: true,
    })
  }
  return (
    <AccountDetails isSaving={isSaving} onClose={globalGoBack} onSubmit={save} opening={opening} />
  )
}
