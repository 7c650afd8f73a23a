import type { LogTime } from '@/core/time/logTime'
import type { LogData, LogEntry } from '@/tracking/log/types'
import { logTypeOf } from '@backend/tracking/logTypes'

/** "2026-06-17T09:15" as the time of a log. */
export const logTime = (clock: string) => new Date(`${clock}Z`).toISOString() as LogTime

/** A log of one of the stand-in's types, as the backend returns it. */
export function aLog(type: string, data: LogData, clock = '2026-06-17T09:15'): LogEntry {
  const { logTypeId, name, logClass } = logTypeOf(type)
  return {
    logId: 1,
    logTypeId,
    logType: type,
    logTypeName: name,
    logClass,
    date: logTime(clock),
    data,
  }
}
