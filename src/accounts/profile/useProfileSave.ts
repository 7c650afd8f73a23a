import { useState } from 'react'
import { useDispatch } from 'react-redux'

import { submitUserProfileRequest } from './requests'

type Change = Parameters<typeof submitUserProfileRequest>[0]

/** For a form that is busy until the account has answered: a second answer would lead on again. */
export function useProfileSave() {
  const [isSaving, setIsSaving] = useState(false)
  const dispatch = useDispatch()

  const saveProfile = (change: Change) => {
    setIsSaving(true)
    dispatch(submitUserProfileRequest({ ...change, onEnd: () => setIsSaving(false) }))
  }
  return { isSaving, saveProfile }
}
