import { formatTime, isPrevDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { setTimeToDate } from '@/core/time/instants'
import { readLogTime, toLogTime } from '@/core/time/logTime'
import type { LogTime } from '@/core/time/logTime'

/** The time of a new log for a day: the present one, or the same time of day on an earlier day. */
export const getLogDate = (day: CalendarDate, now = Date.now()) =>
  toLogTime(isPrevDate(day, now) ? setTimeToDate(day, now, 'second') : now)

/** "09:15" */
export const formatLogTime = (time: LogTime) => formatTime(readLogTime(time))
