import { createReducer } from '@reduxjs/toolkit'

import { anotherUserSignedIn } from '@/core/signIn/actions'
import { setFeedbackText, setIsFeedbackSubmitted, setSuggestLogEntry } from './actions'
import { submitFeedbackRequest } from './requests'
import type { FeedbackState } from './types'

const initialState: FeedbackState = { text: '', isFeedbackSubmitted: false, suggestLogEntry: null }

export const feedbackReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setFeedbackText, (state, { payload }) => {
      state.text = payload
    })
    .addCase(setSuggestLogEntry, (state, { payload }) => {
      state.suggestLogEntry = payload
    })
    .addCase(setIsFeedbackSubmitted, (state, { payload }) => {
      state.isFeedbackSubmitted = payload
    })
    .addCase(submitFeedbackRequest.succeeded, (state, { payload }) => {
      // Other screens send their texts the same way, and the user may have gone on typing.
      const wasDraftSent =
        payload.shouldNavigateToFeedbackSubmittedScreen && payload.feedbackValue === state.text
      if (wasDraftSent) state.text = ''
      state.isFeedbackSubmitted = true
      state.suggestLogEntry = null
    })
    .addCase(anotherUserSignedIn, () => initialState),
)
