import type { Reducer } from 'redux'

import { isOvertaken } from '@/core/requests/runs'
import { formatCalendarDate } from '@/core/time/dates'
import { resetMyCare } from './actions'
import { medicationFormsReducer } from './carePlan/medicationFormsReducer'
import { recordsReducer } from './carePlan/recordsReducer'
import { carePlanReducer } from './carePlan/reducer'
import { inFlightReducer } from './events/inFlightReducer'
import { logRecordsReducer } from './events/logRecordsReducer'
import { eventsReducer } from './events/reducer'
import { getScheduleEventsRequest } from './events/requests'
import { unloggedDosesReducer } from './events/unloggedDosesReducer'
import { initialState } from './initialState'
import type { MyCareState } from './types'

const parts = [
  eventsReducer,
  inFlightReducer,
  logRecordsReducer,
  recordsReducer,
  unloggedDosesReducer,
  carePlanReducer,
  medicationFormsReducer,
]

// The app may have run for days: a fresh schedule stands on the day of this moment.
const freshState = (): MyCareState => ({
  ...initialState,
  schedule: { ...initialState.schedule, selectedDate: formatCalendarDate(Date.now()) },
})

/** A slow answer for the day that the user has left must not replace the day on screen. */
const isOutOfDate = (action: unknown) =>
  getScheduleEventsRequest.succeeded.match(action) && isOvertaken(action)

export const myCareReducer: Reducer<MyCareState> = (state = freshState(), action) => {
  if (resetMyCare.match(action)) return freshState()
  if (isOutOfDate(action)) return state
  return parts.reduce((current, part) => part(current, action), state)
}
