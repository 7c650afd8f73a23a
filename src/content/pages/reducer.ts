import { createReducer } from '@reduxjs/toolkit'

import { getContentRequest } from './requests'
import type { ContentState } from './types'

const initialState: ContentState = { pages: {} }

export const contentReducer = createReducer(initialState, (builder) =>
  builder.addCase(getContentRequest.succeeded, (state, { payload, response }) => {
    state.pages[payload.contentLink] = response.data
  }),
)
