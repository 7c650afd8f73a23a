import type { CalendarDate } from '@/core/time/dates'

export type CalendarState = {
  /** The day for which the window was built. */
  currentDate: CalendarDate
  /** The days of every strip, newest first. */
  calendarDates: CalendarDate[]
  /** Where the strip in view is asked to go. */
  requestCaledarDateChange: { date: CalendarDate; animated?: boolean } | null
}

export type WithCalendar = { calendar: CalendarState }
