import { createAction } from '@reduxjs/toolkit'

import { toInstant } from '../time/instants'

/** A new session begins now. */
export const setSessionStart = createAction('SET_SESSION_START', () => ({
  payload: toInstant(Date.now()),
}))
