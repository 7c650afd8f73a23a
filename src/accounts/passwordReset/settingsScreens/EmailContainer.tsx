import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getIsCodeBeingSent } from '../../authentication/selectors'
import { getUserEmail } from '../../user/selectors'
import { resetPasswordRequest } from '../requests'
import { Email } from './Email'

export function EmailContainer() {
  useScreenTracking('SettingsResetPasswordEmail')
  const email = useSelector(getUserEmail)
  const dispatch = useDispatch()

  return (
    <Email
      email={email}
      isSending={useSelector(getIsCodeBeingSent)}
      onSubmit={(typed) => dispatch(resetPasswordRequest({ email: typed }))}
    />
  )
}
