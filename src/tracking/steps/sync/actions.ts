import { createAction } from '@reduxjs/toolkit'

import type { LogTime } from '@/core/time/logTime'

/** Reads the days of these times from the phone's health store, and sends their totals. */
export const syncSteps = createAction<LogTime[]>('SYNC_STEPS')
