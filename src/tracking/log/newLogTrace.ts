import { dayOfLog } from '@/core/time/logTime'
import { confirmLogRequest, getLogsRequest } from './requests'
import type { LogEntry, NewLogEntry } from './types'

/** Where a log that was just posted is found. */
export const newLogTrace = {
  listWith([{ date }]: NewLogEntry[]) {
    const day = dayOfLog(date)
    return getLogsRequest({ startDate: day, endDate: day })
  },
  inList: ([log]: NewLogEntry[]) =>
    'logTypeId' in log ? log : { logType: log.logTypeIdentifier, data: log.data, date: log.date },
}

/** A programme may warn of it, which only the answer to a save tells. */
export const watchedLogTrace = {
  ...newLogTrace,
  confirm: (log: LogEntry) => confirmLogRequest(log),
}
