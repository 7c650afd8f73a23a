import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { buildSettings } from '@/platform/buildSettings'
import { describeStep } from './steps'
import type { TutorialStep } from './steps'

/** Reports a coach mark once, however often its tab gains and loses the focus beneath it. */
export function useStepTracking(step: TutorialStep, isFocused = false) {
  const dispatch = useDispatch()
  const [countsAsOpened] = useState(!isFocused && !buildSettings.IS_E2E_ENV)

  useEffect(() => {
    const track = (eventName: string, properties: Record<string, unknown>) =>
      dispatch(trackMixpanelEvent({ eventName, properties }))
    if (countsAsOpened) track('openedOnboardingTutorial', { step: step.id + 1 })
    track('sawTutorialStep', { Screen: describeStep(step), Step: step.id })
  }, [countsAsOpened, dispatch, step])
}
