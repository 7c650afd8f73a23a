import dayjs from 'dayjs'

import { formatTime } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { atClockTime } from '@/core/time/instants'

export type AppointmentTimes = { startTime: string; endTime: string }

export const usualEnd = (startTime: string) => dayjs(startTime).add(1, 'hour').toISOString()

/** The end moves as far as the start, so that the appointment keeps its length. */
export function moveStart(
  { startTime, endTime }: AppointmentTimes,
  to: DateLike,
): AppointmentTimes {
  const start = dayjs(to)
  const end = start.add(dayjs(endTime).diff(startTime), 'millisecond')
  return { startTime: start.toISOString(), endTime: end.toISOString() }
}

export const moveToDay = (times: AppointmentTimes, day: DateLike) =>
  moveStart(times, atClockTime(day, formatTime(times.startTime)))

/** An end is picked as a clock time: the first such time from the start on. */
export function pickedEnd({ startTime, endTime }: AppointmentTimes, picked: DateLike) {
  // A picker tells its value when it opens, which must not shorten a stay of several days.
  if (dayjs(picked).isSame(endTime)) return endTime
  const sameDay = dayjs(atClockTime(startTime, formatTime(picked)))
  const end = sameDay.isBefore(startTime) ? sameDay.add(1, 'day') : sameDay
  return end.toISOString()
}
