import { formatTime } from '@/core/time/dates'
import { atClockTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { MAX_TIMES_PER_DAY } from '../../limits'

/** The reminders for a new number of doses a day: the last ones go, or new ones come. */
export function timesForCount(times: WallTime[], count: number, now: Date) {
  if (count <= times.length) return times.slice(0, Math.max(count, 0))
  const missing = Math.min(Math.ceil(count - times.length), MAX_TIMES_PER_DAY)
  const added = atClockTime(times[0] ?? now, formatTime(now))
  return [...times, ...Array.from({ length: missing }, () => added)]
}
