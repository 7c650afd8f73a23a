import dayjs from 'dayjs'

import { addDays, formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'

const WEEK = 7

/** A month is known by its first day. */
export const monthOf = (day: CalendarDate, monthsLater = 0) =>
  formatCalendarDate(dayjs(day).startOf('month').add(monthsLater, 'month'))

export const isInMonth = (day: CalendarDate, month: CalendarDate) =>
  day.slice(0, -2) === month.slice(0, -2)

/** Whole weeks from Monday, filled up with days of the neighbouring months. */
export function weeksOf(month: CalendarDate) {
  const first = dayjs(month)
  const daysBefore = (first.day() + WEEK - 1) % WEEK
  return Array.from({ length: Math.ceil((daysBefore + first.daysInMonth()) / WEEK) }, (_, week) =>
    Array.from({ length: WEEK }, (_, day) => addDays(month, week * WEEK + day - daysBefore)),
  )
}
