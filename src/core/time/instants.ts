import dayjs from 'dayjs'

import type { DateLike } from './dates'
import { readDate, toDate } from './dates'
import { MINUTE } from './durations'

/** A moment as the backend writes it, in true UTC: "2024-03-05T09:30:00.000Z". */
export type Instant = string & { readonly kind?: 'instant' }

/** Whether a moment has come; an unreadable one never does. */
export const hasPassed = (instant: Instant, now: Date) => Date.parse(instant) <= now.getTime()

/** Whether a date lies behind now. A day counts from its first instant; a missing one never does. */
export const isBefore = (date: string | null | undefined, now: number) =>
  (readDate(date)?.getTime() ?? Infinity) < now

export const toInstant = (moment: DateLike): Instant => dayjs(moment).toISOString()

/** The phone's clock at a moment, with the offset then in force: "2024-03-05T09:30:00+01:00". */
export const toOffsetTime = (moment: DateLike) => dayjs(moment).format()

/** The date with the hour and minute of another, or with its second too. What is finer stays. */
export function setTimeToDate(
  date: DateLike,
  time: DateLike,
  downTo: 'minute' | 'second' = 'minute',
) {
  const [moment, clock] = [toDate(date), toDate(time)]
  const second = (downTo === 'second' ? clock : moment).getSeconds()
  moment.setHours(clock.getHours(), clock.getMinutes(), second)
  return moment
}

/** The same number for all moments of one minute. */
export const minuteOf = (milliseconds: number) => Math.floor(milliseconds / MINUTE)

export const isSameMinute = (one: Date, other: Date) =>
  minuteOf(one.getTime()) === minuteOf(other.getTime())

export const isInLaterMinute = (moment: DateLike, than: DateLike) =>
  dayjs(moment).isAfter(than, 'minute')
