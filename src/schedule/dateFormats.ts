import { formatDate as format } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'

/** "5 Mar 2024" */
export const formatDate = (date: DateLike) => format(date, 'D MMM YYYY')
/** "Tuesday, 5 Mar 2024" */
export const formatDateWithDay = (date: DateLike) => format(date, 'dddd, D MMM YYYY')
/** "5 Mar" */
export const formatLogAppointmentDate = (date: DateLike) => format(date, 'D MMM')
/** "09:05" */
export const formatLogAppointmentTime = (date: DateLike) => format(date, 'HH:mm')
/** "9:05am" */
export const formatTime = (date: DateLike) => format(date, 'h:mma')
