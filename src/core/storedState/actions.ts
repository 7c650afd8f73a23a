import { createAction } from '@reduxjs/toolkit'

/** The stored fields of each slice, by the slice's name. */
export const stateRestored = createAction<Record<string, Record<string, unknown>>>('STATE_RESTORED')
