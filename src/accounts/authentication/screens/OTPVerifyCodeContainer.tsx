import { useLayoutEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { HeaderTitleContainer } from '@/core/navigation/header/HeaderTitleContainer'
import type { ScreenProps } from '@/core/navigation/types'
import { writeToSupport } from '@/platform/mail'
import { getPhoneNumberVerified, getUserEmail, getUserPhoneNumber } from '../../user/selectors'
import { confirmCode, resendCode } from '../codeVariants'
import { getIsCodeBeingChecked, getIsCodeBeingSent, getOTPErrors } from '../selectors'
import { VERIFY_MOBILE_SUBJECT } from '../supportSubjects'
import { OTPVerifyCode } from './OTPVerifyCode'

export function OTPVerifyCodeContainer({ navigation, route }: ScreenProps<'OTPVerifyCode'>) {
  useScreenTracking()
  const { OTPViaEmail, isSignUpFlow } = route.params
  const email = useSelector(getUserEmail)
  const phoneNumber = useSelector(getUserPhoneNumber)
  const phoneNumberVerified = useSelector(getPhoneNumberVerified)
  const { status } = useSelector(getOTPErrors)
  const dispatch = useDispatch()
  const variant = { isSignUpFlow, OTPViaEmail, phoneNumber, phoneNumberVerified }

  useLayoutEffect(() => {
    const title = OTPViaEmail
      ? 'app.onboarding.OTPVerifyCode.titleEmail'
      : 'app.onboarding.OTPVerifyCode.title'
    navigation.setOptions({ headerTitle: () => <HeaderTitleContainer title={title} /> })
  }, [OTPViaEmail, navigation])

  return (
    <OTPVerifyCode
      isChecking={useSelector(getIsCodeBeingChecked)}
      isCodeWrong={status === 400}
      isRateLimited={status === 429}
      isSending={useSelector(getIsCodeBeingSent)}
      onChangeAddress={OTPViaEmail ? undefined : navigation.goBack}
      onConfirm={(code) => dispatch(confirmCode(code, variant))}
      onContact={() => writeToSupport(VERIFY_MOBILE_SUBJECT)}
      onResend={() => dispatch(resendCode(variant))}
      sentTo={OTPViaEmail ? email : phoneNumber}
    />
  )
}
