/** It belongs to the phone, and outlives a sign-out. */
export type TutorialState = {
  isTutorialActive: boolean
  /** Counted from 0; one past the last step once the tour is finished. */
  currentStep: number | null
}

export type WithTutorial = { tutorial: TutorialState }
