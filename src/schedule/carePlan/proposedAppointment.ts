import { formatCalendarDate, isDateCurrent, shifted } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { startOf } from '@/core/time/days'
import { atClockTime, toWallTime } from '@/core/time/wallTime'
import { usualEnd } from '../appointments/appointmentTimes'

/** An hour from noon; today from the whole hour nearest to now, which may be tomorrow's first. */
export function proposedAppointment(day: CalendarDate, now: number) {
  const start = isDateCurrent(day, now)
    ? startOf('hour', shifted(now, 30, 'minute'))
    : atClockTime(day, '12:00')
  return {
    date: formatCalendarDate(start),
    startTime: toWallTime(start),
    endTime: toWallTime(usualEnd(start)),
  }
}
