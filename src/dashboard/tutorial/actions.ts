import { createAction } from '@reduxjs/toolkit'

export const setIsTutorialActive = createAction<boolean>('SET_IS_TUTORIAL_ACTIVE')
export const setCurrentTutorialStep = createAction<number>('SET_CURRENT_TUTORIAL_STEP')

/** The step after the last one finishes the tour. */
export const goToTheTutorialStep = createAction<number>('GO_TO_THE_TUTORIAL_STEP')
export const dismissTutorialStep = createAction<number>('DISMISS_TUTORIAL_STEP')
