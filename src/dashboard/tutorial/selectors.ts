import { tutorialStepsScheme } from './steps'
import type { WithTutorial } from './types'

const getTutorialData = ({ tutorial }: WithTutorial) => tutorial

/** The step whose coach mark is on show, if the tour is under way. */
export function getShownTutorialStep(state: WithTutorial) {
  const { isTutorialActive, currentStep } = getTutorialData(state)
  return isTutorialActive ? tutorialStepsScheme.find(({ id }) => id === currentStep) : undefined
}
