import type { Reducer } from 'redux'

import { isOvertaken } from '@/core/requests/runs'
import { resetMyCare } from './actions'
import { medicationFormsReducer } from './carePlan/medicationFormsReducer'
import { recordsReducer } from './carePlan/recordsReducer'
import { carePlanReducer } from './carePlan/reducer'
import { inFlightReducer } from './events/inFlightReducer'
import { logRecordsReducer } from './events/logRecordsReducer'
import { eventsReducer } from './events/reducer'
import { getScheduleEventsRequest } from './events/requests'
import { initialState } from './initialState'
import type { MyCareState } from './types'

const parts = [
  eventsReducer,
  inFlightReducer,
  logRecordsReducer,
  recordsReducer,
  carePlanReducer,
  medicationFormsReducer,
]

/** A slow answer for the day that the user has left must not replace the day on screen. */
const isOutOfDate = (action: unknown) =>
  getScheduleEventsRequest.succeeded.match(action) && isOvertaken(action)

export const myCareReducer: Reducer<MyCareState> = (state = initialState, action) => {
  if (resetMyCare.match(action)) return initialState
  if (isOutOfDate(action)) return state
  return parts.reduce((current, part) => part(current, action), state)
}
