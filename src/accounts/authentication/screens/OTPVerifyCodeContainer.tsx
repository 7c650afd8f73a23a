import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useHeaderTitle } from '@/core/navigation/header/useHeaderTitle'
import type { ScreenProps } from '@/core/navigation/types'
import { writeToSupport } from '@/platform/mail'
import { getPhoneNumberVerified, getUserEmail, getUserPhoneNumber } from '../../user/selectors'
import { reachAccountRequest } from '../codeRequests'
import { confirmCode, resendCode } from '../codeVariants'
import {
  getIsCodeAccepted,
  getIsCodeBeingChecked,
  getIsCodeBeingSent,
  getOTPErrors,
} from '../selectors'
import { VERIFY_MOBILE_SUBJECT } from '../supportSubjects'
import { OTPVerifyCode } from './OTPVerifyCode'

export function OTPVerifyCodeContainer({ navigation, route }: ScreenProps<'OTPVerifyCode'>) {
  useScreenTracking()
  const { OTPViaEmail, isSignUpFlow } = route.params
  const email = useSelector(getUserEmail)
  const phoneNumber = useSelector(getUserPhoneNumber)
  const phoneNumberVerified = useSelector(getPhoneNumberVerified)
  const { status } = useSelector(getOTPErrors)
  const isCodeAccepted = useSelector(getIsCodeAccepted)
  const dispatch = useDispatch()
  const variant = { isSignUpFlow, OTPViaEmail, phoneNumber, phoneNumberVerified }

  useHeaderTitle({ title: `app.onboarding.OTPVerifyCode.${OTPViaEmail ? 'titleEmail' : 'title'}` })

  return (
    <OTPVerifyCode
      isChecking={useSelector(getIsCodeBeingChecked)}
      isCodeWrong={status === 400}
      isRateLimited={status === 429}
      isSending={useSelector(getIsCodeBeingSent)}
      onChangeAddress={OTPViaEmail ? undefined : navigation.goBack}
      onConfirm={(code) =>
        dispatch(
          isCodeAccepted ? reachAccountRequest({ isSignUpFlow }) : confirmCode(code, variant),
        )
      }
      onContact={() => writeToSupport(VERIFY_MOBILE_SUBJECT)}
      onResend={() => dispatch(resendCode(variant))}
      sentTo={OTPViaEmail ? email : phoneNumber}
    />
  )
}
