import { createReducer } from '@reduxjs/toolkit'

import { setLeftAt, setSessionStart } from './actions'
import type { SessionState } from './types'

const initialState: SessionState = { start: null, leftAt: null }

export const sessionReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setSessionStart, (state, { payload }) => {
      state.start = payload
    })
    .addCase(setLeftAt, (state, { payload }) => {
      state.leftAt = payload
    }),
)
