import { addDays } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { startOfDay } from '@/core/time/days'
import { MINUTE } from '@/core/time/durations'
import { elapsed } from '@/core/time/elapsed'
import { setTimeToDate, toInstant } from '@/core/time/instants'
import { atClockTime, toWallTime } from '@/core/time/wallTime'
import type { LogEntry, SleepData } from '../../log/types'
import type { SleepValues } from './validation'

const USUAL_BED_TIME = '22:00'
const NOON = '12:00'

/** The night before a day. A bed time after midnight lies on the day itself. */
export function nightBefore(day: CalendarDate, bedTime = USUAL_BED_TIME): SleepValues {
  const start = atClockTime(bedTime < NOON ? day : addDays(day, -1), bedTime)
  return { sleepStart: start, startTime: start, sleepEnd: toWallTime(day), wakeUpTime: '' }
}

const join = (day: DateLike, time: DateLike) => toInstant(setTimeToDate(startOfDay(day), time))

export const formatSleepData = (values: SleepValues, mood: number | null): SleepData => ({
  bedTime: join(values.sleepStart, values.startTime),
  wakeupTime: join(values.sleepEnd, values.wakeUpTime),
  wakeupFeeling: mood,
})

/** The minutes that passed, whatever the clocks did meanwhile; 0 when an end is missing. */
export const calculateDuration = (start?: DateLike, end?: DateLike) =>
  start && end ? elapsed('millisecond', start, end) / MINUTE : 0

/** "7h 05min" */
export function formatSleepMinutes(minutes: number) {
  const whole = Math.floor(minutes)
  return `${Math.floor(whole / 60)}h ${String(whole % 60).padStart(2, '0')}min`
}

export const calculateSleepTime = (logs: readonly Pick<LogEntry, 'data'>[]) =>
  formatSleepMinutes(
    logs.reduce((sum, { data }) => sum + calculateDuration(data.bedTime, data.wakeupTime), 0),
  )
