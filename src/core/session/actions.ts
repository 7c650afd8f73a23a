import { createAction } from '@reduxjs/toolkit'

import { toInstant } from '../time/instants'
import type { Instant } from '../time/instants'

/** A new session begins now. */
export const setSessionStart = createAction('SET_SESSION_START', () => ({
  payload: toInstant(Date.now()),
}))
export const setLeftAt = createAction<Instant | null>('SET_LEFT_AT')
