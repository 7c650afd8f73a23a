import { createAction } from '@reduxjs/toolkit'

import type { ApplicationFlowName, PendingRoute } from './types'

export const setCurrentFlow = createAction<ApplicationFlowName>('SET_CURRENT_FLOW')
export const resetCurrentFlow = createAction('RESET_CURRENT_FLOW')
export const setPendingRoute = createAction<PendingRoute>('SET_PENDING_ROUTE')
export const resetPendingRoute = createAction('RESET_PENDING_ROUTE')
