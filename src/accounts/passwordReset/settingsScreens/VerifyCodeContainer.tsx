import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { getIsCodeBeingChecked, getResetPasswordEmail } from '../../authentication/selectors'
import { verifyCodeRequest } from '../requests'
import { useResendResetCode } from '../useResendResetCode'
import { VerifyCode } from './VerifyCode'

export function VerifyCodeContainer() {
  useScreenTracking('SettingsVerifyCode')
  const email = useSelector(getResetPasswordEmail)
  const resend = useResendResetCode(email)
  const dispatch = useDispatch()

  return (
    <VerifyCode
      email={email}
      isChecking={useSelector(getIsCodeBeingChecked)}
      onConfirm={(resetCode) => dispatch(verifyCodeRequest({ resetCode, email }))}
      onResend={resend}
      onWrongEmail={globalGoBack}
    />
  )
}
