import { useDispatch, useSelector } from 'react-redux'

import { useThrottle } from '@/ui/buttons/useThrottle'
import { getIsCodeBeingSent } from '../authentication/selectors'
import { resetPasswordRequest } from './requests'

const PAUSE = 2500

/** Each new code voids the one before it, so impatient taps ask for one only. */
export function useResendResetCode(email: string) {
  const isBeingSent = useSelector(getIsCodeBeingSent)
  const dispatch = useDispatch()
  return useThrottle(() => {
    if (!isBeingSent) dispatch(resetPasswordRequest({ email, isResend: true }))
  }, PAUSE)
}
