import { createReducer } from '@reduxjs/toolkit'

import { setCurrentTutorialStep, setIsTutorialActive } from './actions'
import type { TutorialState } from './types'

const initialState: TutorialState = { isTutorialActive: false, currentStep: null }

export const tutorialReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setIsTutorialActive, (state, { payload }) => {
      state.isTutorialActive = payload
    })
    .addCase(setCurrentTutorialStep, (state, { payload }) => {
      state.currentStep = payload
    }),
)
