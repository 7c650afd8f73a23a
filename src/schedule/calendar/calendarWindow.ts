import { lruMemoize } from '@reduxjs/toolkit'

import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'

const DAYS_BEFORE_CURRENT = 84
export const DAYS_AFTER_CURRENT = 84
const TOTAL_DAYS_COUNT = DAYS_AFTER_CURRENT + 1 + DAYS_BEFORE_CURRENT
const DAYS_TO_LOAD_IN_PAST = 84
export const OLDEST_VIEWABLE_SCHEDULE_DATE: CalendarDate = '2020-01-01'

const daysBackFrom = (newest: CalendarDate, length: number) =>
  Array.from({ length }, (_, index) => addDays(newest, -index))

/** Newest first: older days are appended, so that no day ever changes its place. */
export const windowAround = lruMemoize((day: CalendarDate) =>
  daysBackFrom(addDays(day, DAYS_AFTER_CURRENT), TOTAL_DAYS_COUNT),
)

export const daysOlderThan = (oldest: CalendarDate) =>
  daysBackFrom(addDays(oldest, -1), DAYS_TO_LOAD_IN_PAST).filter(
    (day) => day >= OLDEST_VIEWABLE_SCHEDULE_DATE,
  )

/** The place of a day in the window, or of the nearer end for a day outside it. */
export function nearestIndex(days: CalendarDate[], day: CalendarDate) {
  const index = days.findIndex((candidate) => candidate <= day)
  return index < 0 ? days.length - 1 : index
}
