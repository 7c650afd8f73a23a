import { useState } from 'react'
import { useDispatch } from 'react-redux'

import { submitUserProfileRequest } from '@/accounts/profile/requests'
import { Route } from '@/core/navigation/routes'

type ProfileChange = Parameters<typeof submitUserProfileRequest>[0]

/** Saves a form of the settings, which closes once the account has taken the change. */
export function useProfileSave() {
  const [isSaving, setIsSaving] = useState(false)
  const dispatch = useDispatch()

  const saveProfile = (change: ProfileChange) => {
    setIsSaving(true)
    dispatch(
      submitUserProfileRequest({
        ...change,
        nextScreen: Route.SettingsRoot,
        isProfileCompleted: true,
        onEnd: () => setIsSaving(false),
      }),
    )
  }
  return { isSaving, saveProfile }
}
