import { formatMonth, formatTime } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { formatShortDate } from '@/core/time/formats'

export const monthsShort = Array.from({ length: 12 }, (_, month) =>
  formatMonth(new Date(2000, month)),
)

/** "5 Mar 2024, 09:15" */
export const formatSymptomDetailsTime = (date: DateLike, territory?: string | null) =>
  `${formatShortDate(date, territory)}, ${formatTime(date)}`

/** A fraction in whole percent, cut. Rounds first, as 0.57 × 100 is 56.999… in binary. */
export const formatAverageValue = (fraction: number) =>
  Math.trunc(Number((fraction * 100).toFixed(6)))
