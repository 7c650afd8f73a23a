import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { writeToSupport } from '@/platform/mail'
import { getIsCodeBeingChecked, getResetPasswordEmail } from '../../authentication/selectors'
import { verifyCodeRequest } from '../requests'
import { useResendResetCode } from '../useResendResetCode'
import { VerifyResetCode } from './VerifyResetCode'

export function VerifyResetCodeContainer() {
  useScreenTracking()
  const email = useSelector(getResetPasswordEmail)
  const resend = useResendResetCode(email)
  const dispatch = useDispatch()

  return (
    <VerifyResetCode
      email={email}
      isChecking={useSelector(getIsCodeBeingChecked)}
      onConfirm={(resetCode) => dispatch(verifyCodeRequest({ resetCode, email }))}
      onNeedHelp={() => writeToSupport('Ostiva-App-Support')}
      onResend={resend}
    />
  )
}
