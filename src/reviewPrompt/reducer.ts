import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import * as actions from './actions'
import type { ReviewPromptState } from './types'

const initialState: ReviewPromptState = {
  appLaunchCount: 0,
  lastReviewPromptDate: null,
  isAppReviewSubmitted: false,
  appReviewWasSubmitted: false,
  isCSATModalSubmitted: false,
}

const isPrompted = isAnyOf(actions.setLastPromptDate, actions.setLastPromptDateCSAT)

export const reviewPromptReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.trackAppLaunch, (state) => {
      state.appLaunchCount += 1
    })
    .addCase(actions.setIsAppReviewSubmitted, (state, { payload }) => {
      state.isAppReviewSubmitted = payload.isAppReviewSubmitted
    })
    .addCase(actions.setIsCSATModalSubmitted, (state, { payload }) => {
      state.isCSATModalSubmitted = payload.isCSATModalSubmitted
    })
    .addMatcher(isPrompted, (state, { payload }) => {
      state.lastReviewPromptDate = payload.date
    }),
)
