import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getUserEmail } from '../../user/selectors'
import { toggleBiometricsForUser } from '../actions'
import { getIsCurrentUserEnrolledWithBiometrics } from '../selectors'
import { useBiometry } from '../useBiometry'
import { BiometricsSetting } from './BiometricsSetting'

export function BiometricsSettingContainer() {
  useScreenTracking('BiometricsSettings')
  const email = useSelector(getUserEmail)
  const isEnrolled = useSelector(getIsCurrentUserEnrolledWithBiometrics)
  const { name } = useBiometry()
  const [wanted, setWanted] = useState<boolean>()
  const dispatch = useDispatch()

  // Once the enrolment has followed the switch, the switch follows the enrolment again.
  if (wanted === isEnrolled) setWanted(undefined)

  const change = (value: boolean) => {
    setWanted(value)
    dispatch(toggleBiometricsForUser({ email, value, onFailCallback: setWanted }))
  }
  return (
    <BiometricsSetting
      biometricType={name ?? ''}
      isBiometricsEnabled={wanted ?? isEnrolled}
      onChange={change}
      operationIsInProgress={wanted !== undefined}
    />
  )
}
