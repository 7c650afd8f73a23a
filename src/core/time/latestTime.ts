import { formatTime, shifted } from './dates'
import type { DateLike } from './dates'
import { setTimeToDate } from './instants'

/** How far ahead of the clock people round the time of what they have done. */
const ROUNDING_HOURS = 1

/** The only time of the next day to which an evening is rounded up: ten past it was last night. */
const MIDNIGHT = '00:00'

const latestMeant = (now: DateLike) => shifted(now, ROUNDING_HOURS, 'hour')

export const isAtMostRoundedUp = (moment: Date, now: DateLike) => moment < latestMeant(now)

/**
 * The moment that a time of day means for what was taken or measured: the latest such time. One that
 * was rounded up, also to midnight, is still to come.
 */
export function latestTime(clockTime: DateLike, now: DateLike) {
  const day = formatTime(clockTime) === MIDNIGHT ? latestMeant(now) : now
  const moment = setTimeToDate(day, clockTime)
  return isAtMostRoundedUp(moment, now) ? moment : setTimeToDate(shifted(day, -1, 'day'), clockTime)
}
