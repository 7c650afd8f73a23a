import { addDays, formatTime, shifted } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { toWallTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { dayIn, isKnownZone, momentIn, offsetIn } from '@/core/time/zones'

/**
 * What it takes to reckon from the zone of a medication's reminders to the user's: either may change
 * its clocks on the next day.
 */
export type Clocks = {
  own: string
  here: string
  /** The one whose doses are shown. */
  day: CalendarDate
  now: Date
}

/** Where the phone does not know one of the zones, both show the same. */
const areKnown = ({ own, here }: Clocks) => isKnownZone(own) && isKnownZone(here)

/** By how many milliseconds the clocks here are ahead at a moment. */
const aheadAt = (moment: Date, { own, here }: Clocks) =>
  offsetIn(here, moment) - offsetIn(own, moment)

/** What the clocks here show when a reminder comes on the day. */
export function hereAt(reminder: WallTime, clocks: Clocks): WallTime {
  if (!areKnown(clocks)) return reminder
  const { own, here, day } = clocks
  const midnight = momentIn(here, `${day}T00:00`)
  const ownDay = dayIn(own, midnight)
  const [first, second] = [ownDay, addDays(ownDay, 1)].map((date) =>
    momentIn(own, `${date}T${formatTime(reminder)}`),
  )
  const dose = first < midnight ? second : first
  return toWallTime(shifted(reminder, aheadAt(dose, clocks), 'millisecond'))
}

/** What the medication's own clocks show when those here next show a time. */
export function ownAt(time: WallTime, clocks: Clocks): WallTime {
  if (!areKnown(clocks)) return time
  const { here, day, now } = clocks
  const [onDay, after] = [day, addDays(day, 1)].map((date) =>
    momentIn(here, `${date}T${formatTime(time)}`),
  )
  const next = onDay < now ? after : onDay
  return toWallTime(shifted(time, -aheadAt(next, clocks), 'millisecond'))
}
