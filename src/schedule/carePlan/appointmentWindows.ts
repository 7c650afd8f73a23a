import type { DateLike } from '@/core/time/dates'
import { shifted } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { OLDEST_VIEWABLE_SCHEDULE_DATE } from '../calendar/calendarWindow'

const until = (end: DateLike) => ({
  startDate: toInstant(OLDEST_VIEWABLE_SCHEDULE_DATE),
  endDate: toInstant(end),
})

export const allAppointmentsWindow = (today: DateLike) =>
  until(shifted(shifted(today, 10, 'year'), 1, 'day'))
export const nearAppointmentsWindow = (today: DateLike) => until(shifted(today, 6, 'month'))
