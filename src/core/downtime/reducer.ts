import { createReducer } from '@reduxjs/toolkit'

import { setIsDown } from './actions'
import { formatMaintenanceEnd } from './formatMaintenanceEnd'
import type { DownTimeState } from './types'

const initialState: DownTimeState = { isDown: false, maintenanceUntil: false }

export const downTimeReducer = createReducer(initialState, (builder) =>
  builder.addCase(setIsDown, (_, { payload }) => ({
    isDown: payload.isDown ?? false,
    maintenanceUntil: payload.maintenanceUntil
      ? formatMaintenanceEnd(payload.maintenanceUntil)
      : false,
  })),
)
