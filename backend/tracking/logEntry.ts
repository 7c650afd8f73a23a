import type { LogEntry, LogType, NewLogEntry } from '@/tracking/log/types'
import { Refusal } from '@backend/core/refusal'
import { logTypeOf } from './logTypes'

const LOG_TIME = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/

// No two logs share an id, whichever accounts they belong to.
let lastId = 0

function levelOf({ levels }: LogType, grade?: number) {
  const level = levels?.find(({ id }) => id === grade)
  if (levels && !level) throw new Refusal(422, { msg: 'Unknown grade' })
  return level
}

/** A posted log as it is kept and given back; an edited one keeps its id. */
export function toLogEntry(posted: NewLogEntry, logId = (lastId += 1)): LogEntry {
  const type = logTypeOf('logTypeId' in posted ? posted.logTypeId : posted.logTypeIdentifier)
  if (!LOG_TIME.test(posted.date)) throw new Refusal(422, { msg: 'Unreadable date' })
  return {
    logId,
    logTypeId: type.logTypeId,
    logType: type.identifier,
    logTypeName: type.name,
    logClass: type.logClass,
    date: posted.date,
    data: posted.data,
    level: levelOf(type, posted.data.grade),
  }
}
