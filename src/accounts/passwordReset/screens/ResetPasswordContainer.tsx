import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import type { ScreenProps } from '@/core/navigation/types'
import { getIsCodeBeingSent } from '../../authentication/selectors'
import { resetPasswordRequest } from '../requests'
import { ResetPassword } from './ResetPassword'

export function ResetPasswordContainer({ route }: ScreenProps<'ResetPassword'>) {
  useScreenTracking()
  const { email = '' } = route.params ?? {}
  const dispatch = useDispatch()

  return (
    <ResetPassword
      email={email}
      isSending={useSelector(getIsCodeBeingSent)}
      onSubmit={(typed) => dispatch(resetPasswordRequest({ email: typed }))}
    />
  )
}
