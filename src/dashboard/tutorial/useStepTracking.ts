import { useEffect, useState } from 'react'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { buildSettings } from '@/platform/buildSettings'
import { describeStep } from './steps'
import type { TutorialStep } from './steps'

/** Reports a coach mark once, however often its tab gains and loses the focus beneath it. */
export function useStepTracking(step: TutorialStep, isFocused = false) {
  const trackEvent = useTrackEvent()
  const [countsAsOpened] = useState(!isFocused && !buildSettings.IS_E2E_ENV)

  useEffect(() => {
    if (countsAsOpened) trackEvent('openedOnboardingTutorial', { step: step.id + 1 })
    trackEvent('sawTutorialStep', { Screen: describeStep(step), Step: step.id })
  }, [countsAsOpened, trackEvent, step])
}
