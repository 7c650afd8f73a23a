import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { useTimeout } from '@/ui/hooks/useTimeout'
import { getUserEmail } from '../../user/selectors'
import { toggleBiometricsForUser } from '../actions'
import { getIsCurrentUserEnrolledWithBiometrics } from '../selectors'
import { useBiometry } from '../useBiometry'
import { BiometricsAvailability } from './BiometricsAvailability'

const SUCCESS_TIME = 2000

/** The one offer of biometric unlock; it closes by itself once that is on. */
export function BiometricsAvailabilityModal() {
  const email = useSelector(getUserEmail)
  const isEnrolled = useSelector(getIsCurrentUserEnrolledWithBiometrics)
  const { name } = useBiometry()
  const [isTurningOn, setIsTurningOn] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const dispatch = useDispatch()
  const close = () => dispatch(closeModal('BIOMETRICS_AVAILABILITY_MODAL'))
  useTimeout(close, SUCCESS_TIME, isEnrolled)

  function turnOn() {
    setIsTurningOn(true)
    const onFailCallback = () => {
      setHasFailed(true)
      setIsTurningOn(false)
    }
    dispatch(toggleBiometricsForUser({ email, value: true, onFailCallback }))
  }

  return (
    <BiometricsAvailability
      biometryName={name ?? ''}
      hasFailed={hasFailed}
      isOn={isEnrolled}
      isTurningOn={isTurningOn}
      onSkip={close}
      onTurnOn={turnOn}
    />
  )
}
