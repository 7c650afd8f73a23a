import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import type { ScreenProps } from '@/core/navigation/types'
import { writeToSupport } from '@/platform/mail'
import { getUserEmail } from '../../user/selectors'
import { sendCodeToEmail } from '../codeVariants'
import { getIsCodeBeingSent } from '../selectors'
import { VERIFY_MOBILE_SUBJECT } from '../supportSubjects'
import { OTPNeedHelp } from './OTPNeedHelp'

export function OTPNeedHelpContainer({ route }: ScreenProps<'OTPNeedHelp'>) {
  useScreenTracking()
  const { isSignUpFlow = false } = route.params ?? {}
  const email = useSelector(getUserEmail)
  const isSending = useSelector(getIsCodeBeingSent)
  const dispatch = useDispatch()

  return (
    <OTPNeedHelp
      isSending={isSending}
      onContact={() => writeToSupport(VERIFY_MOBILE_SUBJECT)}
      onSendToEmail={() => dispatch(sendCodeToEmail(email, isSignUpFlow))}
    />
  )
}
