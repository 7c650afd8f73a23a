import { addDays, formatCalendarDate, shifted } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { dayOfLog, endOfLogDay, toLogTime } from '@/core/time/logTime'
import type { LogTime } from '@/core/time/logTime'
import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'
import { earliestFirst } from './lists'
import type { LogEntry } from './types'

/** Which of the steps types this phone's own health store is logged under. */
export const phoneStepsKey = nativeHealthKitKey === 'appleHealth' ? 'ios' : 'android'

/** The sync looks back to this day. */
export const firstDayOfStepsSync = (now: Date) => formatCalendarDate(shifted(now, -1, 'month'))

const dayAfter = (day: CalendarDate) => addDays(day, 1)

const isFinalTotal = (time: LogTime) => time.includes('T23:59:59')

/**
 * The times up to which a day's steps have to be read and sent: the end of each day that has no
 * log, or one made before it was over, and the present for today.
 */
export function findDatesToLogSteps(logs: readonly Pick<LogEntry, 'date'>[], now: Date) {
  const today = formatCalendarDate(now)
  const times: LogTime[] = []
  let next = dayAfter(firstDayOfStepsSync(now))
  const addDaysBefore = (day: CalendarDate) => {
    for (; next < day; next = dayAfter(next)) times.push(endOfLogDay(next))
  }

  for (const { date } of earliestFirst(logs)) {
    const day = dayOfLog(date)
    if (day >= today) break
    addDaysBefore(day)
    if (!isFinalTotal(date)) times.push(endOfLogDay(day))
    if (next === day) next = dayAfter(day)
  }
  addDaysBefore(today)
  return [...times, toLogTime(now)]
}
