import { addDays, formatCalendarDate, shifted } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { DAYS_IN_A_WEEK, daysBetween, startOf, weekdayOf } from '@/core/time/days'

/** A month is known by its first day. */
export const monthOf = (day: CalendarDate, monthsLater = 0) =>
  formatCalendarDate(shifted(startOf('month', day), monthsLater, 'month'))

export const isInMonth = (day: CalendarDate, month: CalendarDate) =>
  day.slice(0, -2) === month.slice(0, -2)

/** Whole weeks from Monday, filled up with days of the neighbouring months. */
export function weeksOf(month: CalendarDate) {
  const daysBefore = weekdayOf(month)
  const days = daysBefore + daysBetween(month, monthOf(month, 1))
  return Array.from({ length: Math.ceil(days / DAYS_IN_A_WEEK) }, (_, week) =>
    Array.from({ length: DAYS_IN_A_WEEK }, (_, day) =>
      addDays(month, week * DAYS_IN_A_WEEK + day - daysBefore),
    ),
  )
}
