import { Compare, defaultCompare, selectionSort } from '@/core/sorting/sorts'
import type { CalendarDate } from '@/core/time/dates'
import { dayOfLog } from '@/core/time/logTime'
import { dailyLogOrder } from '@/tracking/log/dailyLogOrder'
import { getIsStepsItem } from '@/tracking/log/steps'
import type { DailyLogClass, LogEntry } from '@/tracking/log/types'
import type { LogsByClass } from '../types'

export type CurrentLogs = { logType: DailyLogClass; logs: LogEntry[]; isLogged: boolean }

/** A log of steps without a number does not tell whether any were taken. */
export const hasFigure = ({ logType, data }: LogEntry) =>
  !getIsStepsItem(logType) || data.value !== undefined

const priorityOf = ({ logType }: CurrentLogs) => dailyLogOrder.indexOf(logType)

function latestLoggedFirst(one: CurrentLogs, other: CurrentLogs) {
  if (one.isLogged && other.isLogged) return defaultCompare(other.logs[0].date, one.logs[0].date)
  if (one.isLogged) return Compare.LESS_THAN
  if (other.isLogged) return Compare.BIGGER_THAN
  return defaultCompare(priorityOf(one), priorityOf(other))
}

/** The tracked classes with today's logs: the last one logged first, then those still to do. */
export function currentLogsOf(held: LogsByClass, tracked: DailyLogClass[], today: CalendarDate) {
  const entries = tracked.map((logType) => {
    const logs = held[logType].filter(({ date }) => dayOfLog(date) === today)
    return { logType, logs, isLogged: logs.some(hasFigure) }
  })
  return selectionSort(entries, latestLoggedFirst)
}
