import type { RecordChange } from '@/core/requests/recordChangeEffects'
import type { CalendarDate } from '@/core/time/dates'
import { readLogTime, toLogTime } from '@/core/time/logTime'
import { saveSymptom } from '../../log/actions'
import type { SymptomDraft } from '../../log/drafts'
import { getLogsRequest } from '../../log/requests'
import { editLogSymptomRequest } from '../../log/submitRequests'
import type { LogEntry, SavedLog } from '../../log/types'
import { withNewerLog } from '../../log/withNewerLog'
import { notAfter } from './symptomTime'

/** The log of a draft in which all is there that it needs. */
function logOf({ opened, ...entered }: SymptomDraft, now: Date) {
  const { logTypeId, date, data: { grade, notes = '' } = {} } = entered
  if (logTypeId === null || grade === undefined || !date) return undefined
  return { ...entered, logTypeId, grade, notes, date: toLogTime(notAfter(readLogTime(date), now)) }
}

export function newSymptom(draft: SymptomDraft, now: Date) {
  const log = logOf(draft, now)
  return log && saveSymptom(log)
}

/** Saves what the user has changed in a log, on the newest version of it. */
export const symptomChange = (draft: SymptomDraft, day: CalendarDate): RecordChange<SavedLog> => ({
  fetch: getLogsRequest({ startDate: day, endDate: day }),
  save(logs: LogEntry[]) {
    const log = logOf(withNewerLog(draft, logs), new Date())
    return log?.logId === undefined
      ? undefined
      : editLogSymptomRequest({ ...log, logId: log.logId, editMode: true })
  },
})
