import { formatCalendarDate, formatDate } from './dates'
import type { DateLike } from './dates'

/**
 * A day and time as a form holds them, "2024-03-05T09:30:00.000". They are read on the phone's clock,
 * wherever it then is: a form that was left open during a flight saves what it shows.
 */
export type WallTime = string & { readonly kind?: 'wallTime' }

export const toWallTime = (moment: DateLike): WallTime =>
  formatDate(moment, 'YYYY-MM-DD[T]HH:mm:ss.SSS')

/** A time, "08:30", on the day of a date. */
export const atClockTime = (date: DateLike, clockTime: string): WallTime =>
  `${formatCalendarDate(date)}T${clockTime}:00.000`
