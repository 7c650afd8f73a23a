import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { writeToSupport } from '@/platform/mail'
import { getUserEmail, getUserPhoneNumber } from '../../user/selectors'
import { sendOtpCodeOnSignInRequest, sendOtpCodeViaEmailOnSignInRequest } from '../codeRequests'
import { getIsCodeBeingSent } from '../selectors'
import { VERIFY_MOBILE_SUBJECT } from '../supportSubjects'
import { OTPReverifyAccount } from './OTPReverifyAccount'

export function OTPReverifyAccountContainer({ route }: ScreenProps<'OTPReverifyAccount'>) {
  useScreenTracking()
  const { isVerifyViaEmail } = route.params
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
      onNeedHelp={() => globalNavigate(Route.OTPNeedHelp)}
      onSendCode={sendCode}
      phoneNumber={phoneNumber}
    />
  )
}
