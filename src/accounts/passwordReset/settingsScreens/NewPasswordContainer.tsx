import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { getResetPasswordCode, getResetPasswordEmail } from '../../authentication/selectors'
import { setNewPasswordRequest } from '../requests'
import { NewPassword } from './NewPassword'

export function NewPasswordContainer() {
  useScreenTracking('SettingsNewPassword')
  const email = useSelector(getResetPasswordEmail)
  const resetCode = useSelector(getResetPasswordCode)
  const [isSaving, beginSaving] = useUnderWay()
  const dispatch = useDispatch()

  return (
    <NewPassword
      isSaving={isSaving}
      onSubmit={(values) =>
        dispatch(setNewPasswordRequest({ ...values, email, resetCode, ...beginSaving() }))
      }
    />
  )
}
