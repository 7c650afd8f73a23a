import { territories } from '@/accounts/profile/territories'
import { formatDate, formatMonth, formatTime } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'

export const monthsShort = Array.from({ length: 12 }, (_, month) =>
  formatMonth(new Date(2000, month)),
)

/** "5 Mar" */
export const formatChartAxisDate = (date: DateLike) => formatDate(date, 'D MMM')

/** "5 Mar", or "Mar 5" in the US */
export const formatDayAndMonth = (date: DateLike, territory?: string | null) =>
  formatDate(date, territory === territories.USA ? 'MMM D' : 'D MMM')

/** "05 Mar 2024", or "Mar 05 2024" in the US */
export const periodBoundPattern = (territory?: string | null) =>
  territory === territories.USA ? 'MMM DD YYYY' : 'DD MMM YYYY'
export const formatPeriodBound = (date: DateLike, territory?: string | null) =>
  formatDate(date, periodBoundPattern(territory))

/** "5 Mar 2024", or "Mar 5 2024" in the US */
export const formatTimeDMMMYYYY = (date: DateLike, territory?: string | null) =>
  formatDate(date, territory === territories.USA ? 'MMM D YYYY' : 'D MMM YYYY')

/** "5 March 2024" */
export const formatTimeDMMMMYYYY = (date: DateLike) => formatDate(date, 'D MMMM YYYY')

export const formatTimeHHmm = (date: DateLike) => formatTime(date)

/** "5 Mar 2024, 09:15" */
export const formatSymptomDetailsTime = (date: DateLike, territory?: string | null) =>
  `${formatTimeDMMMYYYY(date, territory)}, ${formatTimeHHmm(date)}`

/** For a date inside a sentence, whose lines must not break it. */
export const onOneLine = (date: string) => date.replaceAll(' ', '\u00a0')

/** A fraction in whole percent, cut. Rounds first, as 0.57 × 100 is 56.999… in binary. */
export const formatAverageValue = (fraction: number) =>
  Math.trunc(Number((fraction * 100).toFixed(6)))
