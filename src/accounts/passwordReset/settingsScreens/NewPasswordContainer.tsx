import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getResetPasswordCode, getResetPasswordEmail } from '../../authentication/selectors'
import { setNewPasswordRequest } from '../requests'
import { NewPassword } from './NewPassword'

export function NewPasswordContainer() {
  useScreenTracking('SettingsNewPassword')
  const email = useSelector(getResetPasswordEmail)
  const resetCode = useSelector(getResetPasswordCode)
  const dispatch = useDispatch()

  return (
    <NewPassword
      onSubmit={(values) => dispatch(setNewPasswordRequest({ ...values, email, resetCode }))}
    />
  )
}
