import type { DateLike } from '@/core/time/dates'
import { addDays } from '@/core/time/dates'
import { startOfDay } from '@/core/time/days'
import { MINUTE } from '@/core/time/durations'
import { elapsed } from '@/core/time/elapsed'
import { setTimeToDate, toInstant } from '@/core/time/instants'
import { atClockTime } from '@/core/time/wallTime'
import type { LogEntry, SleepData } from '../../log/types'
import type { SleepValues } from './validation'

const USUAL_BED_TIME = '22:00'

/** The bed time that a night before this day starts from. */
export const getStartTime = (date: DateLike) => atClockTime(addDays(date, -1), USUAL_BED_TIME)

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
