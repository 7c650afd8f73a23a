import { addDays, formatCalendarDate, shifted } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { MINUTE, SECOND } from '@/core/time/durations'
import { isInLaterMinute, minuteOf, setTimeToDate } from '@/core/time/instants'
import { isAtMostRoundedUp, latestTime } from '@/core/time/latestTime'
import { defaultTakeTime } from '../events/takeTimes'

const EARLIEST_HOURS = 6

/**
 * The moment that a clock time means for a dose that was due: the first such moment from six hours
 * before, or today's, if that is earlier. One that is still to come means now: people round up, also
 * to midnight.
 */
export function momentTaken(clockTime: DateLike, due: DateLike, now: DateLike) {
  const on = (day: DateLike) => setTimeToDate(formatCalendarDate(day), clockTime)
  const earliest = shifted(due, -EARLIEST_HOURS, 'hour')
  const first = isInLaterMinute(earliest, on(earliest)) ? on(addDays(earliest, 1)) : on(earliest)
  return defaultTakeTime(isAtMostRoundedUp(first, now) ? first : on(now), now)
}

/** The same for a dose that is taken as needed: the latest such time, unless its day is settled. */
export const momentTakenAsNeeded = (
  clockTime: DateLike,
  { keepsDay, now }: { keepsDay?: boolean; now: DateLike },
) => defaultTakeTime(keepsDay ? clockTime : latestTime(clockTime, now), now)

/** Logs of one minute keep the order in which they were made. */
export const withSecondsOf = (now: Date, time: Date) =>
  new Date(minuteOf(time.getTime()) * MINUTE + now.getSeconds() * SECOND)
