import { weakMapMemoize } from '@reduxjs/toolkit'
import dayjs from 'dayjs'
import utc from 'dayjs/plugin/utc'

import { dayWrittenIn, TimeFormat, toDate } from './dates'
import type { DateLike, TimePattern } from './dates'
import { DAY } from './durations'

dayjs.extend(utc)

const dayAndTime = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
} as const

// dayjs's own zones cannot be used: they read back a text that the phones' engine does not parse.
// Phones take milliseconds to make a format, so each is made once, when it is first needed.

// Swedish dates are written as ISO writes them.
const clockOf = weakMapMemoize(
  (timeZone: string) => new Intl.DateTimeFormat('sv-SE', { timeZone, ...dayAndTime }),
)

// British and American English each abbreviate the zones they know, and write the others as "GMT+9".
const namesOf = weakMapMemoize((timeZone: string) =>
  ['en-GB', 'en-US'].map(
    (locale) => new Intl.DateTimeFormat(locale, { timeZone, timeZoneName: 'short' }),
  ),
)

function abbreviate(zone: string, date: Date) {
  const [british, american] = namesOf(zone).map((name) => name.format(date).split(' ').pop())
  return british?.match(/\d/) ? american : british
}

/** The time that clocks in a zone showed at a moment; empty when either cannot be read. */
export function formatTimeWithTimezone(
  moment: DateLike,
  zone: string,
  showsZone = false,
  pattern: TimePattern = TimeFormat.Hour24,
) {
  const date = toDate(moment)
  try {
    const time = dayjs.utc(clockOf(zone).format(date)).format(pattern)
    return showsZone ? `${time} ${abbreviate(zone, date)}` : time
  } catch {
    return ''
  }
}

/** By how many milliseconds the clocks of a zone were ahead of UTC at a moment. */
export function offsetIn(zone: string, moment: DateLike) {
  const date = toDate(moment)
  return dayjs.utc(clockOf(zone).format(date)).valueOf() - date.getTime() + date.getMilliseconds()
}

/** What the clocks of a zone showed at a moment, written as UTC; nothing for a zone unknown here. */
export function clockTimeIn(zone: string, moment: Date) {
  try {
    return new Date(moment.getTime() + offsetIn(zone, moment)).toISOString()
  } catch {
    return undefined
  }
}

/** Phones differ in the zones that they know. */
export const isKnownZone = (zone: string) => clockTimeIn(zone, new Date()) !== undefined

/** Whether the clocks of two zones agree for a year to come, as those of Asia/Kolkata and Asia/Calcutta. */
export function haveSameClocks(one: string, other: string, now: number) {
  if (one === other) return true
  const weeks = Array.from({ length: 52 }, (_, week) => now + week * 7 * DAY)
  return (
    isKnownZone(one) &&
    isKnownZone(other) &&
    weeks.every((moment) => offsetIn(one, moment) === offsetIn(other, moment))
  )
}

/** The day that it was in a zone at a moment. */
export const dayIn = (zone: string, moment: DateLike) =>
  dayWrittenIn(clockOf(zone).format(toDate(moment)))

/**
 * The moment at which the clocks of a zone show a day and time, "2024-03-05T09:30". A time that
 * they show twice is the first; one that they skip comes as much later as they jump.
 */
export function momentIn(zone: string, clock: string) {
  const digits = dayjs.utc(clock).valueOf()
  const [before, after] = [-DAY, DAY].map((shift) => offsetIn(zone, digits + shift))
  const offset = [before, after].find((tried) => offsetIn(zone, digits - tried) === tried)
  return new Date(digits - (offset ?? before))
}
