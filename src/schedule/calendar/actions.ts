import { createAction } from '@reduxjs/toolkit'

import type { DateLike } from '@/core/time/dates'

export const setInitialCalendarDates = createAction('SET_INITIAL_CALENDAR_DATES')
/** Builds the window anew around today. */
export const setCurrentDate = createAction('SET_CURRENT_DATE')
/** Begins the new day, if one has come while the app stayed open. */
export const checkForNewDay = createAction('CHECK_FOR_NEW_DAY')
export const updatePreviousCalendarDates = createAction('UPDATE_PREVIOUS_CALENDAR_DATES')

/** Moves the strip that is in view, or the next one to come into view, and selects the day. */
export const requestCaledarDateChange = createAction<{ date: DateLike; animated?: boolean }>(
  'REQUEST_CALENDAR_DATE_CHANGE',
)
export const resetCalendarDateChange = createAction('RESET_CALENDAR_DATE_CHANGE')
