import dayjs from 'dayjs'

import type { Instant } from './instants'
import type { WallTime } from './wallTime'

/** A day of the phone's calendar, "2024-03-05". Such texts sort as their days do. */
export type CalendarDate = `${number}-${number}-${number}`

/** A point in time, or a text that names one; a `CalendarDate` is its day's midnight on the phone. */
export type DateLike = Instant | WallTime | number | Date

export type TimeUnit =
  'millisecond' | 'second' | 'minute' | 'hour' | 'day' | 'week' | 'month' | 'year'

export const TimeFormat = { Hour24: 'HH:mm', Hour12: 'hh:mma', Hour12Short: 'h:mma' } as const
export type TimePattern = (typeof TimeFormat)[keyof typeof TimeFormat]

export const toDate = (date: DateLike) => dayjs(date).toDate()

/** Nothing where there is no date, or none that can be read. */
export function readDate(date?: DateLike | null) {
  const read = date ? dayjs(date) : undefined
  return read?.isValid() ? read.toDate() : undefined
}

/** The date as the phone's clock and calendar show it; empty when it cannot be read. */
export function formatDate(date: DateLike, pattern: string) {
  const read = dayjs(date)
  return read.isValid() ? read.format(pattern) : ''
}

const digits = (value: number, count: number) => String(value).padStart(count, '0')

/** Called thousands of times in a row, for which reading a pattern is too slow. */
export function formatCalendarDate(date: DateLike) {
  const read = toDate(date)
  const parts = [
    digits(read.getFullYear(), 4),
    digits(read.getMonth() + 1, 2),
    digits(read.getDate(), 2),
  ]
  return (Number.isNaN(read.getTime()) ? '' : parts.join('-')) as CalendarDate
}

/** The day that is written in a text, whatever time and zone follow it. */
export const dayWrittenIn = (text: string) => String(text).slice(0, 10) as CalendarDate
/** "Tue" */
export const formatDay = (date: DateLike) => formatDate(date, 'ddd')
/** The day of the month: "5" */
export const formatDayOfWeek = (date: DateLike) => formatDate(date, 'D')
/** "Mar" */
export const formatMonth = (date: DateLike) => formatDate(date, 'MMM')
export const formatTime = (date: DateLike, pattern: TimePattern = TimeFormat.Hour24) =>
  formatDate(date, pattern)

export const isDateCurrent = (date: DateLike, now: DateLike = Date.now()) =>
  formatCalendarDate(date) === formatCalendarDate(now)
export const isPrevDate = (date: DateLike, now: DateLike = Date.now()) =>
  formatCalendarDate(date) < formatCalendarDate(now)
export const isDateAfter = (date: DateLike, now: DateLike = Date.now()) =>
  formatCalendarDate(date) > formatCalendarDate(now)

/** A later moment, or an earlier one. Days and longer units keep the time of day. */
export const shifted = (date: DateLike, amount: number, unit: TimeUnit) =>
  dayjs(date).add(amount, unit).toDate()

/** By the calendar, so that a day of 23 or 25 hours counts as one. */
export const addDays = (date: DateLike, days: number) =>
  formatCalendarDate(shifted(date, days, 'day'))
