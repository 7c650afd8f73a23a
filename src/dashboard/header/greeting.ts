/*
 * Works out the occasion from the clock and the date of birth; it selects the header picture and
 * is also part of the greeting's translation key.
 */
import { formatDate, toDate } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { MINUTE } from '@/core/time/durations'

export const GREETINGS_UPDATE_TIME = 30 * MINUTE

export type Occasion = 'morning' | 'afternoon' | 'evening' | 'birthday'

/**
 * The year is ignored, so a birth on 29 February matches in leap years only.
 */
const isBirthday = (dateOfBirth: CalendarDate | null, now: DateLike) =>
  !!dateOfBirth && formatDate(dateOfBirth, 'MM-DD') === formatDate(now, 'MM-DD')

/**
 * A birthday goes before the hour. Otherwise 11:59 is morning, 12:00 afternoon and 18:00 evening.
 */
export function getHeaderImage(dateOfBirth: CalendarDate | null, now: DateLike): Occasion {
  if (isBirthday(dateOfBirth, now)) return 'birthday'
  const hour = toDate(now).getHours()
  if (hour < 12) return 'morning'
  return hour < 18 ? 'afternoon' : 'evening'
}

export const getGreeting = (firstName: string, dateOfBirth: CalendarDate | null, now: DateLike) =>
  `app.dashboard.greeting.${getHeaderImage(dateOfBirth, now)}${firstName ? 'Personal' : ''}` as const
