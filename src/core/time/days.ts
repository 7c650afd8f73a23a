import dayjs from 'dayjs'

import { formatCalendarDate } from './dates'
import type { DateLike } from './dates'

// Days are those of the phone's calendar: around a clock change one has 23 or 25 hours.

export const startOfDay = (date: DateLike) => dayjs(date).startOf('day').toDate()
export const endOfDay = (date: DateLike) => dayjs(date).endOf('day').toDate()

const DAY_MS = 86_400_000
const dayNumber = (date: DateLike) => Date.parse(formatCalendarDate(date)) / DAY_MS

/** How many midnights lie between two dates; negative when the second is the earlier. */
export const daysBetween = (from: DateLike, to: DateLike) => dayNumber(to) - dayNumber(from)
