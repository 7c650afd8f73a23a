import type { Reducer } from 'redux'

import { formatCalendarDate } from '@/core/time/dates'
import { resetMyCare } from './actions'
import { medicationFormsReducer } from './carePlan/medicationFormsReducer'
import { recordsReducer } from './carePlan/recordsReducer'
import { carePlanReducer } from './carePlan/reducer'
import { inFlightReducer } from './events/inFlightReducer'
import { logRecordsReducer } from './events/logRecordsReducer'
import { ownLogsReducer } from './events/ownLogsReducer'
import { eventsReducer } from './events/reducer'
import { initialState } from './initialState'
import type { MyCareState } from './types'

const parts = [
  eventsReducer,
  inFlightReducer,
  ownLogsReducer,
  logRecordsReducer,
  recordsReducer,
  carePlanReducer,
  medicationFormsReducer,
]

// The app may have run for days: a fresh schedule stands on the day of this moment.
const freshState = (latestRun = 0): MyCareState => ({
  ...initialState,
  schedule: { ...initialState.schedule, selectedDate: formatCalendarDate(Date.now()) },
  // A fetch of the last user may still be under way: none of the next one's bears its number.
  scheduleRuns: { ...initialState.scheduleRuns, latest: latestRun },
})

export const myCareReducer: Reducer<MyCareState> = (state = freshState(), action) => {
  if (resetMyCare.match(action)) return freshState(state.scheduleRuns.latest)
  return parts.reduce((current, part) => part(current, action), state)
}
