import { useRoute } from '@react-navigation/core'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '../../../core/analytics/useScreenTracking'
import { globalNavigate } from '../../../core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '../../../core/navigation/routes'
import { writeToSupport } from '../../../platform/mail'
import { getUserEmail, getUserPhoneNumber } from '../../user/selectors'
import { sendOtpCodeOnSignInRequest, sendOtpCodeViaEmailOnSignInRequest } from '../codeRequests'
import { getIsCodeBeingSent } from '../selectors'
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
      isSending={useSelector(getIsCodeBeingSent)}
      isVerifyViaEmail={isVerifyViaEmail}
      onContact={() => writeToSupport(VERIFY_MOBILE_SUBJECT)}
      onNeedHelp={() =>
        globalNavigate(StackNavigatorRoute.Unauthenticated, { screen: Route.OTPNeedHelp })
      }
      onSendCode={sendCode}
      phoneNumber={phoneNumber}
    />
  )
}
