import { useDispatch } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import type { ScreenProps } from '@/core/navigation/types'
import { resetPasswordRequest } from '../requests'
import { ResetPassword } from './ResetPassword'

export function ResetPasswordContainer({ route }: ScreenProps<'ResetPassword'>) {
  useScreenTracking()
  const { email = '' } = route.params ?? {}
  const dispatch = useDispatch()

  return (
    <ResetPassword
      email={email}
      onSubmit={(typed) => dispatch(resetPasswordRequest({ email: typed }))}
    />
  )
}
