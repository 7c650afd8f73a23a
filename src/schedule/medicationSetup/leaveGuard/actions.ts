import { createAction } from '@reduxjs/toolkit'

/** Makes a move at once, or after a question when it would give up a half-added medication. */
export const conditionallyLeaveConfigureMedicationFlow = createAction<() => void>(
  'CONDITIONALLY_LEAVE_CONFIGURE_MEDICATION_FLOW',
)
