import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import {
  dismissTutorialStep,
  goToTheTutorialStep,
  setCurrentTutorialStep,
  setIsTutorialActive,
} from './actions'
import { FINISHED_STEP, tutorialStepsScheme } from './steps'

export function* startTutorial(): Steps {
  yield* put(setIsTutorialActive(true))
  yield* put(setCurrentTutorialStep(0))
}

function* finishTutorial(): Steps {
  yield* put(setCurrentTutorialStep(FINISHED_STEP))
  yield* put(setIsTutorialActive(false))
}

function* goToStep({ payload: wanted }: ActionOf<typeof goToTheTutorialStep>): Steps {
  if (wanted === FINISHED_STEP) return yield* finishTutorial()
  const step = tutorialStepsScheme.find(({ id }) => id === wanted)
  if (!step) return
  yield* put(setCurrentTutorialStep(step.id))
  globalNavigate(step.route)
}

function* dismissTutorial(): Steps {
  yield* trackEvent('dismissedOnboardingTutorial')
  yield* put(setIsTutorialActive(false))
}

export function* tutorialSaga(): Steps {
  yield* onEvery(goToTheTutorialStep, goToStep)
  yield* onEvery(dismissTutorialStep, dismissTutorial)
}
