import { createAction } from '@reduxjs/toolkit'

export const setIsDown = createAction<{ isDown?: boolean; maintenanceUntil?: string | false }>(
  'SET_IS_DOWN',
)
