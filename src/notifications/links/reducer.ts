import { createReducer } from '@reduxjs/toolkit'

import * as actions from './actions'
import type { BranchState } from './types'

const noRoutes = { route: false, parameter: '', fallbackRoute: '' } as const

const initialState: BranchState = { ...noRoutes, allowedToNavigate: false }

export const branchReducer = createReducer<BranchState>(initialState, (builder) =>
  builder
    .addCase(actions.navigateToBranchLink, (state, { payload }) => {
      state.route = payload.route
      state.parameter = payload.parameter ?? ''
    })
    .addCase(actions.allowBranchNavigation, (state, { payload }) => {
      state.allowedToNavigate = true
      state.fallbackRoute = payload?.fallbackRoute ?? ''
    })
    .addCase(actions.denyBranchNavigation, (state) => {
      state.allowedToNavigate = false
    })
    .addCase(actions.clearBranchRoutes, (state) => ({ ...state, ...noRoutes })),
)
