import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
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
  const trackEvent = useTrackEvent()

  useEffect(() => {
    const [{ title: step }] = onboardingData
    trackEvent('openedOnboardingStep', { step })
  }, [trackEvent])

  const trackStep = (step: number, isStepBack: boolean) => {
    const eventName = isStepBack ? 'openedOnboardingStepBack' : 'openedOnboardingStep'
    trackEvent(eventName, { step })
  }
  const finishOnboarding = () => {
    globalNavigate(Route.OnboardingSelectSignUp)
    // From here on the first-run pages are gone.
    dispatch(setIsFirstRun(false))
  }
  return <Introduction onFinish={finishOnboarding} onStep={trackStep} />
}
