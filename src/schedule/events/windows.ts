import { addDays, formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { daysBetween, endOfDay, startOfDay } from '@/core/time/days'
import { toLogTime } from '@/core/time/logTime'
import { clockTimeIn } from '@/core/time/zones'
import { ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE } from '../limits'

/** Whole days of the phone's calendar. */
export type Days = { first: CalendarDate; last: CalendarDate }

export const daysFrom = (first: DateLike, last: DateLike = first): Days => ({
  first: formatCalendarDate(first),
  last: formatCalendarDate(last),
})

/** Last evening's doses are logged in the morning, too. */
export const daysAround = (day: DateLike) =>
  daysFrom(addDays(day, -1), addDays(day, ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE))

export const isAmong = ({ first, last }: Days, day: CalendarDate) => first <= day && day <= last

export const listDays = ({ first, last }: Days) =>
  Array.from({ length: daysBetween(first, last) + 1 }, (_, days) => addDays(first, days))

// An account may just have moved to the phone's zone, and the app not know it yet.
const clockTimes = (moment: Date, accountZone: string) =>
  [toLogTime(moment), clockTimeIn(accountZone, moment) ?? toLogTime(moment)].sort()

/** The backend reads a window on the account's clock, which may show another day than the phone's. */
export const windowOnClockOf = (accountZone: string, { first, last }: Days) => ({
  startDate: clockTimes(startOfDay(first), accountZone)[0],
  endDate: clockTimes(endOfDay(last), accountZone)[1],
})
