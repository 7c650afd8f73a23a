import { useRoute } from '@react-navigation/core'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '../../../core/analytics/useScreenTracking'
import { writeToSupport } from '../../../platform/mail'
import { getUserEmail, getUserPhoneNumber } from '../../user/selectors'
import { sendOtpCodeOnSignInRequest, sendOtpCodeViaEmailOnSignInRequest } from '../codeRequests'
import { VERIFY_MOBILE_SUBJECT } from '../supportSubjects'
import { OTPReverifyAccount } from './OTPReverifyAccount'

export function OTPReverifyAccountContainer() {
  useScreenTracking()
  const { isVerifyViaEmail } = useRoute().params as { isVerifyViaEmail: boolean }
  const email = useSelector(getUserEmail)
  const phoneNumber = useSelector(getUserPhoneNumber)
  const dispatch = useDispatch()

  const sendCode = () =>
    dispatch(
      isVerifyViaEmail
        ? sendOtpCodeViaEmailOnSignInRequest({ email })
        : sendOtpCodeOnSignInRequest({ phoneNumber: false }),
    )

  return (
    <OTPReverifyAccount
      email={email}
      isVerifyViaEmail={isVerifyViaEmail}
      onContact={() => writeToSupport(VERIFY_MOBILE_SUBJECT)}
      onSendCode={sendCode}
      phoneNumber={phoneNumber}
    />
  )
}
