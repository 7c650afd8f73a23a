import { toInstant } from '@/core/time/instants'
import type { Instant } from '@/core/time/instants'
import { MAX_TIMES_PER_DAY } from '../../limits'

/** The reminders for a new number of doses a day: the last ones go, or new ones come. */
export function timesForCount(times: Instant[], count: number, now: Date) {
  if (count <= times.length) return times.slice(0, Math.max(count, 0))
  const missing = Math.min(Math.ceil(count - times.length), MAX_TIMES_PER_DAY)
  return [...times, ...Array.from({ length: missing }, () => toInstant(now))]
}
