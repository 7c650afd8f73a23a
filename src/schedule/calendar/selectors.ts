import type { CalendarDate } from '@/core/time/dates'
import type { WithCalendar } from './types'

const NO_DAYS: CalendarDate[] = []

export const getCalendarDates = ({ calendar }: WithCalendar) =>
  Array.isArray(calendar.calendarDates) ? calendar.calendarDates : NO_DAYS

/** The day that the app last took for today. */
export const getCurrentDate = ({ calendar }: WithCalendar) => calendar.currentDate

export const getRequestedDateChange = ({ calendar }: WithCalendar) =>
  calendar.requestCaledarDateChange
