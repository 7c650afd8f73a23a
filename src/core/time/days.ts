import dayjs from 'dayjs'

import { addDays, formatCalendarDate } from './dates'
import type { DateLike, TimeUnit } from './dates'
import { DAY } from './durations'

// Days are those of the phone's calendar: around a clock change one has 23 or 25 hours.

export const startOf = (unit: TimeUnit, date: DateLike) => dayjs(date).startOf(unit).toDate()
export const startOfDay = (date: DateLike) => startOf('day', date)
/** Where clocks go back at midnight, a day has two moments that read 23:59, and ends with the later. */
export const endOfDay = (date: DateLike) => new Date(startOfDay(addDays(date, 1)).getTime() - 1)

export const DAYS_IN_A_WEEK = 7

/** From 0 for Monday. */
export const weekdayOf = (date: DateLike) => (dayjs(date).day() + 6) % DAYS_IN_A_WEEK

const dayNumber = (date: DateLike) => Date.parse(formatCalendarDate(date)) / DAY

/** How many midnights lie between two dates; negative when the second is the earlier. */
export const daysBetween = (from: DateLike, to: DateLike) => dayNumber(to) - dayNumber(from)
