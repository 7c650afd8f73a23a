import { createAction } from '@reduxjs/toolkit'

import type { ApplicationFlow, PendingRoute } from './types'

export const setCurrentFlow = createAction<ApplicationFlow>('SET_CURRENT_FLOW')
export const resetCurrentFlow = createAction('RESET_CURRENT_FLOW')
export const setPendingRoute = createAction<PendingRoute>('SET_PENDING_ROUTE')
export const resetPendingRoute = createAction('RESET_PENDING_ROUTE')
