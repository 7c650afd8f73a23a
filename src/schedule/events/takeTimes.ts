import { isDateAfter, toDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { isInLaterMinute, setTimeToDate } from '@/core/time/instants'

/** An as-needed dose cannot be taken on a day to come: it is taken today at that time. */
export function clampAsRequiredMedicationDate(date: DateLike | null | undefined, now: DateLike) {
  const given = toDate(date ?? now)
  return isDateAfter(given, now) ? setTimeToDate(now, given) : given
}

/** The time of taking that is proposed for a dose: never one that is still ahead. */
export const defaultTakeTime = (date: DateLike, now: DateLike) =>
  toDate(isInLaterMinute(date, now) ? now : date)
