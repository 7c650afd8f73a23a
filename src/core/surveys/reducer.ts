import { createReducer } from '@reduxjs/toolkit'

import { getPosthogSurveysRequest } from './requests'
import type { PosthogState } from './types'

const initialState: PosthogState = { surveys: [] }

export const posthogReducer = createReducer(initialState, (builder) =>
  builder.addCase(getPosthogSurveysRequest.succeeded, (state, { response }) => {
    state.surveys = response.data
  }),
)
