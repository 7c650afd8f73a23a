import type { DateLike } from '@/core/time/dates'
import { shifted, toDate } from '@/core/time/dates'
import { startOfDay } from '@/core/time/days'
import { elapsed } from '@/core/time/elapsed'
import { setTimeToDate } from '@/core/time/instants'
import { toWallTime } from '@/core/time/wallTime'

export type AppointmentTimes = { startTime: string; endTime: string }

export const usualEnd = (startTime: DateLike) => shifted(startTime, 1, 'hour')

/** The end moves as far as the start, so that the appointment keeps its length. */
export function moveStart(
  { startTime, endTime }: AppointmentTimes,
  to: DateLike,
): AppointmentTimes {
  const length = elapsed('millisecond', startTime, endTime)
  return { startTime: toWallTime(to), endTime: toWallTime(shifted(to, length, 'millisecond')) }
}

export const moveToDay = (times: AppointmentTimes, day: DateLike) =>
  moveStart(times, setTimeToDate(startOfDay(day), times.startTime))

/** An end is picked as a clock time: the first such time from the start on. */
export function pickedEnd({ startTime, endTime }: AppointmentTimes, picked: DateLike) {
  // A picker tells its value when it opens, which must not shorten a stay of several days.
  if (elapsed('millisecond', endTime, picked) === 0) return endTime
  const sameDay = setTimeToDate(startOfDay(startTime), picked)
  return toWallTime(sameDay < toDate(startTime) ? shifted(sameDay, 1, 'day') : sameDay)
}
