import { shifted, toDate } from './dates'
import type { DateLike } from './dates'
import { setTimeToDate } from './instants'

/** How far ahead of the clock people round the time of what they have done. */
const ROUNDING_HOURS = 1

export const isAtMostRoundedUp = (moment: Date, now: DateLike) =>
  moment < shifted(now, ROUNDING_HOURS, 'hour')

/**
 * The moment that a time of day means for what was taken or measured: the latest such time. One that
 * was rounded up is still to come.
 */
export function latestTime(clockTime: DateLike, now: DateLike) {
  const today = setTimeToDate(toDate(now), clockTime)
  return isAtMostRoundedUp(today, now) ? today : setTimeToDate(shifted(now, -1, 'day'), clockTime)
}
