import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { sendCodeToPhone } from '../codeVariants'
import { returnToSignIn } from '../returnToSignIn'
import { getIsCodeBeingSent } from '../selectors'
import { OTPEnterMobileNumber } from './OTPEnterMobileNumber'

export function OTPEnterMobileNumberContainer({ route }: ScreenProps<'OTPEnterMobileNumber'>) {
  useScreenTracking()
  // The form before this screen has done its work: sent again, it could only fail.
  useCustomHardwareBackButton({ onBackEvent: returnToSignIn })
  const { isSignUpFlow } = route.params
  const isSending = useSelector(getIsCodeBeingSent)
  const dispatch = useDispatch()

  return (
    <OTPEnterMobileNumber
      isSending={isSending}
      onNeedHelp={() => globalNavigate(Route.OTPNeedHelp, { isSignUpFlow })}
      onSendCode={(phoneNumber) => dispatch(sendCodeToPhone(phoneNumber, isSignUpFlow))}
    />
  )
}
