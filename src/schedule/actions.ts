import { createAction } from '@reduxjs/toolkit'

/** Forgets the care plan and the schedule. */
export const resetMyCare = createAction('RESET_MY_CARE')
