import { createReducer } from '@reduxjs/toolkit'

import { setSessionStart } from './actions'
import type { SessionState } from './types'

const initialState: SessionState = { start: null }

export const sessionReducer = createReducer(initialState, (builder) =>
  builder.addCase(setSessionStart, (state, { payload }) => {
    state.start = payload
  }),
)
