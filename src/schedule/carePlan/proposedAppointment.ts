import dayjs from 'dayjs'

import { formatCalendarDate, isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'

/** An hour from noon; today from the whole hour nearest to now, which may be tomorrow's first. */
export function proposedAppointment(day: CalendarDate, now: number) {
  const start = isDateCurrent(day, now)
    ? dayjs(now).add(30, 'minute').startOf('hour')
    : dayjs(day).hour(12)
  return {
    date: formatCalendarDate(start),
    startTime: toInstant(start),
    endTime: toInstant(start.add(1, 'hour')),
  }
}
