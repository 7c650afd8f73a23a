import { createReducer } from '@reduxjs/toolkit'

import { formatCalendarDate } from '@/core/time/dates'
import {
  requestCaledarDateChange,
  resetCalendarDateChange,
  setCurrentDate,
  setInitialCalendarDates,
  updatePreviousCalendarDates,
} from './actions'
import { daysOlderThan, windowAround } from './calendarWindow'
import type { CalendarState } from './types'

function windowOfToday() {
  const currentDate = formatCalendarDate(Date.now())
  return { currentDate, calendarDates: windowAround(currentDate) }
}

const initialState = (): CalendarState => ({ ...windowOfToday(), requestCaledarDateChange: null })

export const calendarReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setInitialCalendarDates, initialState)
    .addCase(setCurrentDate, (state) => ({ ...state, ...windowOfToday() }))
    .addCase(updatePreviousCalendarDates, ({ calendarDates }) => {
      calendarDates.push(...daysOlderThan(calendarDates[calendarDates.length - 1]))
    })
    .addCase(requestCaledarDateChange, (state, { payload: { date, animated } }) => {
      state.requestCaledarDateChange = { date: formatCalendarDate(date), animated }
    })
    .addCase(resetCalendarDateChange, (state) => {
      state.requestCaledarDateChange = null
    }),
)
