import { useRoute } from '@react-navigation/core'
import { useDispatch } from 'react-redux'

import { useScreenTracking } from '../../../core/analytics/useScreenTracking'
import { resetPasswordRequest } from '../requests'
import { ResetPassword } from './ResetPassword'

export function ResetPasswordContainer() {
  useScreenTracking()
  const { email = '' } = (useRoute().params ?? {}) as { email?: string }
  const dispatch = useDispatch()

  return (
    <ResetPassword
      email={email}
      onSubmit={(typed) => dispatch(resetPasswordRequest({ email: typed }))}
    />
  )
}
