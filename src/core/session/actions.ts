import { createAction } from '@reduxjs/toolkit'

/** A new session begins now. */
export const setSessionStart = createAction('SET_SESSION_START', () => ({
  payload: new Date().toISOString(),
}))
