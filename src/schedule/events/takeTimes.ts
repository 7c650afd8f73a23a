import { toDate } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { isInLaterMinute, setTimeToDate } from '@/core/time/instants'

/**
 * The time of taking that is proposed for an as-needed dose: now, on the day chosen on the schedule.
 * What that shows as today may have ended, and on a day to come nothing can have been taken.
 */
export const timeOnChosenDay = (day: CalendarDate, shownAsToday: CalendarDate, now: DateLike) =>
  day < shownAsToday ? setTimeToDate(day, now) : toDate(now)

/** The time of taking that is proposed for a dose: never one that is still ahead. */
export const defaultTakeTime = (date: DateLike, now: DateLike) =>
  toDate(isInLaterMinute(date, now) ? now : date)
