import { createReducer } from '@reduxjs/toolkit'

import { logUserOut } from '../../signIn/actions'
import { resetCurrentFlow, resetPendingRoute, setCurrentFlow, setPendingRoute } from './actions'
import type { NavigationFlowState } from './types'

const initialState: NavigationFlowState = { currentFlow: null, pendingRoute: null }

export const navigationReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCurrentFlow, (state, { payload }) => ({ ...state, currentFlow: payload }))
    .addCase(resetCurrentFlow, (state) => ({ ...state, currentFlow: null }))
    .addCase(setPendingRoute, (state, { payload }) => ({ ...state, pendingRoute: payload }))
    .addCase(resetPendingRoute, (state) => ({ ...state, pendingRoute: null }))
    .addCase(logUserOut, () => initialState),
)
