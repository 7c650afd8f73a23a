import dayjs from 'dayjs'

import { formatCalendarDate, formatDate, formatTime, isPrevDate } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { readLogTime, toLogTime } from '@/core/time/logTime'
import type { LogTime } from '@/core/time/logTime'

/** The moment at which the phone's clock shows, on a day, what it showed at another moment. */
export const withDay = (moment: DateLike, day: DateLike, precision = 'HH:mm:ss.SSS') =>
  new Date(`${formatCalendarDate(day)}T${formatDate(moment, precision)}`)

/** The time of a new log: on an earlier day it keeps its time of day, to the second. */
export const getLogDate = (day: CalendarDate, time: DateLike = Date.now(), now = Date.now()) =>
  toLogTime(isPrevDate(day, now) ? withDay(time, day, 'HH:mm:ss') : time)

/** The moment that a form's time field means: on an earlier day its hour and minute there. */
export const composeDateAndTime = (day: CalendarDate, time: DateLike, now = Date.now()) =>
  isPrevDate(day, now) ? withDay(time, day, 'HH:mm') : dayjs(time).toDate()

/** As `composeDateAndTime`, but a time that has not come yet becomes now. */
export const momentOfLog = (day: CalendarDate, time: DateLike = Date.now(), now = Date.now()) =>
  toInstant(Math.min(composeDateAndTime(day, time, now).getTime(), now))

export const timeOfLog = (day: CalendarDate, time: DateLike) => toLogTime(momentOfLog(day, time))

/** "09:15" */
export const formatLogTime = (time: LogTime) => formatTime(readLogTime(time))

/** "Thu, 17 December 2026" */
export const formatFullDate = (date: DateLike) => formatDate(date, 'ddd, D MMMM YYYY')
