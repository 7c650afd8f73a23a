import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { writeToSupport } from '@/platform/mail'
import { getResetPasswordEmail } from '../../authentication/selectors'
import { resetPasswordRequest, verifyCodeRequest } from '../requests'
import { VerifyResetCode } from './VerifyResetCode'

export function VerifyResetCodeContainer() {
  useScreenTracking()
  const email = useSelector(getResetPasswordEmail)
  const dispatch = useDispatch()

  return (
    <VerifyResetCode
      email={email}
      onConfirm={(resetCode) => dispatch(verifyCodeRequest({ resetCode, email }))}
      onNeedHelp={() => writeToSupport('Ostiva-App-Support')}
      onResend={() => dispatch(resetPasswordRequest({ email, isResend: true }))}
    />
  )
}
