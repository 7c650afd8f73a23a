import { useRoute } from '@react-navigation/core'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '../../../core/analytics/useScreenTracking'
import { globalNavigate } from '../../../core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '../../../core/navigation/routes'
import { useCustomHardwareBackButton } from '../../../core/navigation/useCustomHardwareBackButton'
import { sendCodeToPhone } from '../codeVariants'
import { returnToSignIn } from '../returnToSignIn'
import { getIsCodeBeingSent } from '../selectors'
import { OTPEnterMobileNumber } from './OTPEnterMobileNumber'

export function OTPEnterMobileNumberContainer() {
  useScreenTracking()
  // The form before this screen has done its work: sent again, it could only fail.
  useCustomHardwareBackButton({ onBackEvent: returnToSignIn })
  const { isSignUpFlow } = useRoute().params as { isSignUpFlow: boolean }
  const isSending = useSelector(getIsCodeBeingSent)
  const dispatch = useDispatch()

  return (
    <OTPEnterMobileNumber
      isSending={isSending}
      onNeedHelp={() =>
        globalNavigate(StackNavigatorRoute.Unauthenticated, {
          screen: Route.OTPNeedHelp,
          params: { isSignUpFlow },
        })
      }
      onSendCode={(phoneNumber) => dispatch(sendCodeToPhone(phoneNumber, isSignUpFlow))}
    />
  )
}
