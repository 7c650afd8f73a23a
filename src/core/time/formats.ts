import { formatDate } from './dates'
import type { DateLike } from './dates'

// Every way in which the app writes a day. Given the territory, the US has the month first.

type Territory = string | null

const monthAndDay = (day: 'D' | 'DD', territory?: Territory) =>
  territory === 'US' ? `MMM ${day}` : `${day} MMM`

/** For a date inside a sentence, whose lines must not break it. */
export const onOneLine = (date: string) => date.replaceAll(' ', '\u00a0')

/** "5 Mar" */
export const formatDayAndMonth = (date: DateLike, territory?: Territory) =>
  formatDate(date, monthAndDay('D', territory))

/** "5 Mar 2024" */
export const formatShortDate = (date: DateLike, territory?: Territory) =>
  formatDate(date, `${monthAndDay('D', territory)} YYYY`)

export const paddedDatePattern = (territory?: Territory) => `${monthAndDay('DD', territory)} YYYY`
/** "05 Mar 2024" */
export const formatPaddedDate = (date: DateLike, territory?: Territory) =>
  formatDate(date, paddedDatePattern(territory))

/** "05 Mar'24" */
export const formatCompactDate = (date: DateLike) => formatDate(date, "DD MMM'YY")
/** "5 March 2024" */
export const formatLongDate = (date: DateLike) => formatDate(date, 'D MMMM YYYY')
/** "March 05 2024" */
export const formatMonthFirstDate = (date: DateLike) => formatDate(date, 'MMMM DD YYYY')
/** "March 2024" */
export const formatMonthAndYear = (date: DateLike) => formatDate(date, 'MMMM YYYY')
/** "Tue, 5 of March" */
export const formatDayOfYear = (date: DateLike) => formatDate(date, 'ddd, D [of] MMMM')
/** "Tue, 5 March 2024" */
export const formatFullDate = (date: DateLike) => formatDate(date, 'ddd, D MMMM YYYY')
/** "Tuesday, 5 Mar 2024" */
export const formatDateWithDay = (date: DateLike) => formatDate(date, 'dddd, D MMM YYYY')
