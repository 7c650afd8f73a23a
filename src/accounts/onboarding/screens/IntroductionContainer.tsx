import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { setIsFirstRun } from '../actions'
import { onboardingData } from '../onboardingData'
import { Introduction } from './Introduction'

export function IntroductionContainer() {
  useScreenTracking()
  useCustomHardwareBackButton()
  const dispatch = useDispatch()

  useEffect(() => {
    const [{ title: step }] = onboardingData
    dispatch(trackMixpanelEvent({ eventName: 'openedOnboardingStep', properties: { step } }))
  }, [dispatch])

  const trackStep = (step: number, isStepBack: boolean) => {
    const eventName = isStepBack ? 'openedOnboardingStepBack' : 'openedOnboardingStep'
    dispatch(trackMixpanelEvent({ eventName, properties: { step } }))
  }
  const finishOnboarding = () => {
    globalNavigate(Route.OnboardingSelectSignUp)
    // From here on the first-run pages are gone.
    dispatch(setIsFirstRun(false))
  }
  return <Introduction onFinish={finishOnboarding} onStep={trackStep} />
}
