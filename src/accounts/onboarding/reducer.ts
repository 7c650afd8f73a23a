import { createReducer } from '@reduxjs/toolkit'

import { setIsFirstRun } from './actions'
import type { OnboardingState } from './types'

const initialState: OnboardingState = { isFirstRun: true }

export const onboardingReducer = createReducer(initialState, (builder) =>
  builder.addCase(setIsFirstRun, (state, { payload }) => {
    state.isFirstRun = payload
  }),
)
