import { createAction } from '@reduxjs/toolkit'

type Move = () => void

/** Makes a move at once, or after a question when it would give up a half-added medication. */
export const conditionallyLeaveConfigureMedicationFlow = createAction<Move>(
  'CONDITIONALLY_LEAVE_CONFIGURE_MEDICATION_FLOW',
)
/** The move that waits for the answer; null once it is given. */
export const setPendingMove = createAction<Move | null>('SET_PENDING_MOVE')
