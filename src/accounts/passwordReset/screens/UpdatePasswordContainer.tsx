import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { getUserEmail } from '../../user/selectors'
import { setUpdatePasswordRequest } from '../requests'
import type { NewPassword as Values } from '../requests'
import { NewPassword } from './NewPassword'

export function UpdatePasswordContainer() {
  useScreenTracking()
  useCustomHardwareBackButton()
  const email = useSelector(getUserEmail)
  const dispatch = useDispatch()

  const updatePassword = (values: Values) => {
    dispatch(setUpdatePasswordRequest({ ...values, email }))
  }
  return <NewPassword onSubmit={updatePassword} title="app.login.updatePassword.title" />
}
