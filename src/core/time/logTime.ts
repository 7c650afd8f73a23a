import { dayWrittenIn, formatDate } from './dates'
import type { CalendarDate, DateLike } from './dates'

/**
 * The time of a log: what the phone's clock and calendar showed, with a "Z" that means nothing.
 * 09:15 on 3 July is "2026-07-03T09:15:00.000Z" in every zone. Such texts sort as their times do.
 */
export type LogTime = string & { readonly kind: 'logTime' }

export const toLogTime = (moment: DateLike) =>
  formatDate(moment, 'YYYY-MM-DD[T]HH:mm:ss.SSS[Z]') as LogTime

/** The moment at which the phone's clock shows these digits, to format or to fill a form with. */
export const readLogTime = (time: LogTime) => new Date(time.replace(/Z$/, ''))

export const dayOfLog = (time: LogTime) => dayWrittenIn(time)

export const startOfLogDay = (day: CalendarDate) => `${day}T00:00:00.000Z` as LogTime
export const endOfLogDay = (day: CalendarDate) => `${day}T23:59:59.999Z` as LogTime
