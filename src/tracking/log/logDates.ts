import { formatCalendarDate, formatTime, isPrevDate, toDate } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { setTimeToDate } from '@/core/time/instants'
import { readLogTime, toLogTime } from '@/core/time/logTime'
import type { LogTime } from '@/core/time/logTime'
import { toWallTime } from '@/core/time/wallTime'

/** The time of a new log: on an earlier day it keeps its time of day, to the second. */
export const getLogDate = (day: CalendarDate, time: DateLike = Date.now(), now = Date.now()) =>
  toLogTime(isPrevDate(day, now) ? setTimeToDate(day, time, 'second') : time)

/** The moment that a form's time field means. The form may have been opened on the day before. */
export const composeDateAndTime = (day: CalendarDate, time: DateLike) =>
  formatCalendarDate(time) === day ? toDate(time) : setTimeToDate(day, time)

/** As `composeDateAndTime`, but a time that has not come yet becomes now. */
export const momentOfLog = (day: CalendarDate, time: DateLike = Date.now(), now = Date.now()) =>
  toWallTime(Math.min(composeDateAndTime(day, time).getTime(), now))

export const timeOfLog = (day: CalendarDate, time: DateLike) => toLogTime(momentOfLog(day, time))

/** "09:15" */
export const formatLogTime = (time: LogTime) => formatTime(readLogTime(time))
