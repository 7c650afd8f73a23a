import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { getIsCurrentUserEnrolledWithBiometrics } from '../../biometrics/selectors'
import { useBiometry } from '../../biometrics/useBiometry'
import { startBiometryCheck } from '../../user/actions'
import { getUserEmail } from '../../user/selectors'
import { submitPersonalDetailsSecurityRequest } from '../requests'
import { PersonalDetailsSecurity } from './PersonalDetailsSecurity'

export function PersonalDetailsSecurityContainer({
  route,
}: ScreenProps<'SettingsPersonalDetailsSecurity'>) {
  useScreenTracking()
  // A reset of the password returns without parameters, to a user who still wants the same screen.
  const [openedWith] = useState(route.params)
  const nextScreen = (route.params ?? openedWith)?.nextScreen
  const email = useSelector(getUserEmail)
  const isEnrolled = useSelector(getIsCurrentUserEnrolledWithBiometrics)
  const { type, name } = useBiometry()
  const [isChecking, beginCheck] = useUnderWay()
  const dispatch = useDispatch()

  const checkBiometry = useLatestCallback(() => {
    dispatch(startBiometryCheck({ email, nextScreen }))
  })
  const checkPassword = (password: string) =>
    dispatch(submitPersonalDetailsSecurityRequest({ email, password, nextScreen, ...beginCheck() }))
  // Without a sensor the token would be read unasked, and nobody would have been checked.
  const biometry = isEnrolled && type && name ? { type, name, onPress: checkBiometry } : undefined
  const hasBiometry = !!biometry

  useEffect(() => {
    if (hasBiometry) checkBiometry()
  }, [checkBiometry, hasBiometry])

  return (
    <PersonalDetailsSecurity
      biometry={biometry}
      isChecking={isChecking}
      navigateToReset={() => globalNavigate(Route.SettingsResetPasswordEnterEmail)}
      onSubmit={checkPassword}
    />
  )
}
