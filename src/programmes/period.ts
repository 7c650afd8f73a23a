import { addDays, isPrevDate, readDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { DAYS_IN_A_WEEK } from '@/core/time/days'
import { formatCompactDate } from '@/core/time/formats'

type Start = DateLike | null | undefined
/** A participation without a length has no end. */
type Weeks = number | null | undefined

function lastDayOf(start: Start, weeks: Weeks) {
  const first = readDate(start)
  return first && weeks ? addDays(first, weeks * DAYS_IN_A_WEEK) : undefined
}

/** "05 Mar'24 – 28 May'24", or the start alone. Without a start it is empty. */
export const getProjectPeriod = (start: Start, weeks: Weeks) =>
  [readDate(start), lastDayOf(start, weeks)]
    .flatMap((day) => (day ? [formatCompactDate(day)] : []))
    .join(' – ')

function isProgramFinished(start: Start, weeks: Weeks, now: DateLike) {
  const lastDay = lastDayOf(start, weeks)
  return !!lastDay && isPrevDate(lastDay, now)
}

/** The words between "your participation period" and its dates. */
export function getProgramPeriodPreposition(start: Start, weeks: Weeks, now: DateLike) {
  if (!weeks) return 'is from'
  return isProgramFinished(start, weeks, now) ? 'was' : 'is'
}
