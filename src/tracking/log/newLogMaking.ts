import isAlike from 'fast-deep-equal'

import type { Attempt } from '@/core/requests/types'
import { MINUTE } from '@/core/time/durations'
import { dayOfLog } from '@/core/time/logTime'
import { deleteLogRequest, getLogsRequest } from './requests'
import { LOG_TYPE_NAMES } from './types'
import type { LogEntry, NewLogEntry } from './types'

type Posted = Attempt<NewLogEntry[]>

const TIME_TO_TRY_AGAIN = 10 * MINUTE

const isSoonAfter = (one: NewLogEntry, other: NewLogEntry) =>
  Math.abs(Date.parse(one.date) - Date.parse(other.date)) <= TIME_TO_TRY_AGAIN

function isOfSameType(one: NewLogEntry, other: NewLogEntry) {
  const typeOf = ({ date, data, ...type }: NewLogEntry) => type
  return isAlike(typeOf(one), typeOf(other))
}

/** Nobody finds the same place on the scale of feelings twice. */
const saysTheSame = (now: NewLogEntry, earlier: NewLogEntry) =>
  isAlike(now.data, earlier.data) ||
  ('logTypeIdentifier' in now && now.logTypeIdentifier === LOG_TYPE_NAMES.FEELING)

/** A figure may come back as a number or as a text, whichever was sent. */
const isSameValue = (one: unknown, other: unknown) => one === other || Number(one) === Number(other)

function isMadeBy(sent: NewLogEntry) {
  const { notes, ...values } = sent.data
  const names = Object.keys(values) as (keyof typeof values)[]
  return (log: LogEntry) =>
    log.date === sent.date &&
    ('logTypeId' in sent
      ? log.logTypeId === sent.logTypeId
      : log.logType === sent.logTypeIdentifier) &&
    names.every((name) => isSameValue(log.data[name], values[name]))
}

/** A form keeps its time while its other values are corrected; entered anew, a log has a later one. */
export const newLogMaking = {
  isSame: ({ body: [now] }: Posted, { body: [earlier] }: Posted) =>
    isOfSameType(now, earlier) &&
    (now.date === earlier.date || (isSoonAfter(now, earlier) && saysTheSame(now, earlier))),
  listWith({ body: [{ date }] }: Posted) {
    const day = dayOfLog(date)
    return getLogsRequest({ startDate: day, endDate: day })
  },
  find(logs: LogEntry[], { body: [sent] }: Posted) {
    const made = logs.find(isMadeBy(sent))
    return made && [made]
  },
  remove: ([{ logId }]: LogEntry[]) => deleteLogRequest({ logId }),
}
