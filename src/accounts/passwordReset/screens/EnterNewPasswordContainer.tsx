import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getResetPasswordCode, getResetPasswordEmail } from '../../authentication/selectors'
import { setNewPasswordRequest } from '../requests'
import type { NewPassword as Values } from '../requests'
import { NewPassword } from './NewPassword'

export function EnterNewPasswordContainer() {
  useScreenTracking()
  const email = useSelector(getResetPasswordEmail)
  const resetCode = useSelector(getResetPasswordCode)
  const dispatch = useDispatch()

  const setPassword = (values: Values) => {
    dispatch(setNewPasswordRequest({ ...values, email, resetCode, isWaitedFor: true }))
  }
  return <NewPassword onSubmit={setPassword} title="app.login.newPassword.title" />
}
