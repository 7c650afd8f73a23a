import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getResetPasswordCode, getResetPasswordEmail } from '../../authentication/selectors'
import { setNewPasswordRequest } from '../requests'
import type { NewPassword as Values } from '../requests'
import { NewPassword } from './NewPassword'

export function NewPasswordContainer() {
  useScreenTracking('SettingsNewPassword')
  const email = useSelector(getResetPasswordEmail)
  const resetCode = useSelector(getResetPasswordCode)
  const [isSaving, setIsSaving] = useState(false)
  const dispatch = useDispatch()

  const setPassword = (values: Values) => {
    setIsSaving(true)
    const onEnd = () => setIsSaving(false)
    dispatch(setNewPasswordRequest({ ...values, email, resetCode, onEnd }))
  }
  return <NewPassword isSaving={isSaving} onSubmit={setPassword} />
}
