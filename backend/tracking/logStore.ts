import { dayOfLog } from '@/core/time/logTime'
import { latestFirst } from '@/tracking/log/lists'
import { getIsStepsItem } from '@/tracking/log/steps'
import type { LogEntry, NewLogEntry } from '@/tracking/log/types'
import { accountData } from '@backend/core/accountData'
import { found } from '@backend/core/refusal'
import type { Account, State } from '@backend/core/state'
import { demoLogs, heavyLogs } from './demoLogs'
import { toLogEntry } from './logEntry'

const byId = (posted: NewLogEntry[]) =>
  new Map(posted.map((one) => toLogEntry(one)).map((log) => [log.logId, log]))

const keptLogs = accountData({
  empty: () => byId([]),
  demo: (start) => byId(demoLogs(start)),
  heavy: (start) => byId(heavyLogs(start)),
})

/** All logs of an account, the latest first. */
export const logsOf = (state: State, account: Account) =>
  latestFirst([...keptLogs(state, account).values()].reverse())

function withUnit(log: LogEntry, { record }: Account): LogEntry {
  const units = { TEMPERATURE: record.temperatureUnit, WEIGHT: record.weightUnit }
  if (log.logClass !== 'TEMPERATURE' && log.logClass !== 'WEIGHT') return log
  return { ...log, data: { unit: units[log.logClass], ...log.data } }
}

/** A steps log holds the running total of its day. */
const replaces = (log: LogEntry, earlier: LogEntry) =>
  log.logType === earlier.logType &&
  getIsStepsItem(log.logType) &&
  dayOfLog(log.date) === dayOfLog(earlier.date)

/** Keeps all of the posted logs, or refuses them all. */
export function addLogs(state: State, account: Account, posted: NewLogEntry[]) {
  const kept = keptLogs(state, account)
  const logs = posted.map((one) => withUnit(toLogEntry(one), account))
  for (const log of logs) {
    for (const earlier of kept.values()) if (replaces(log, earlier)) kept.delete(earlier.logId)
    kept.set(log.logId, log)
  }
  return logs
}

const ownLog = (state: State, account: Account, logId: number) =>
  found(keptLogs(state, account).get(logId), 'log')

export type LogChange = Pick<LogEntry, 'data' | 'date'>

export function editLog(state: State, account: Account, logId: number, { data, date }: LogChange) {
  const { logTypeId } = ownLog(state, account, logId)
  const log = toLogEntry({ logTypeId, data, date }, logId)
  keptLogs(state, account).set(logId, log)
  return log
}

export function deleteLog(state: State, account: Account, logId: number) {
  keptLogs(state, account).delete(ownLog(state, account, logId).logId)
}
