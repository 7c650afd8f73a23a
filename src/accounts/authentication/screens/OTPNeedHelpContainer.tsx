import { useRoute } from '@react-navigation/core'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '../../../core/analytics/useScreenTracking'
import { writeToSupport } from '../../../platform/mail'
import { getUserEmail } from '../../user/selectors'
import { sendCodeToEmail } from '../codeVariants'
import { getIsCodeBeingSent } from '../selectors'
import { VERIFY_MOBILE_SUBJECT } from '../supportSubjects'
import { OTPNeedHelp } from './OTPNeedHelp'

export function OTPNeedHelpContainer() {
  useScreenTracking()
  const { isSignUpFlow = false } = (useRoute().params ?? {}) as { isSignUpFlow?: boolean }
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
