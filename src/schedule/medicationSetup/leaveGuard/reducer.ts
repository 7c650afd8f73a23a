import { createReducer } from '@reduxjs/toolkit'

import { setPendingMove } from './actions'

export type LeaveGuardState = { pendingMove: (() => void) | null }

const initialState: LeaveGuardState = { pendingMove: null }

export const leaveGuardReducer = createReducer(initialState, (builder) =>
  builder.addCase(setPendingMove, (_, { payload }) => ({ pendingMove: payload })),
)
