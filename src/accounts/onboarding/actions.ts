import { createAction } from '@reduxjs/toolkit'

/** Whether the first-run pages are still to come on this installation. */
export const setIsFirstRun = createAction<boolean>('SET_IS_FIRST_RUN')
