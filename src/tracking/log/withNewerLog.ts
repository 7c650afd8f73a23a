import type { SymptomDraft } from './drafts'
import type { LogEntry } from './types'

/** A log that is being edited takes over what another phone has made of it, but for what was changed here. */
export function withNewerLog(draft: SymptomDraft, logs: LogEntry[]): SymptomDraft {
  const { opened, data: { grade, notes } = {} } = draft
  const newer = logs.find(({ logId }) => logId === draft.logId)
  if (!opened || !newer) return draft
  const data = {
    ...newer.data,
    ...(grade !== opened.data.grade && { grade }),
    ...(notes !== opened.data.notes && { notes }),
  }
  const date = draft.date === opened.date ? newer.date : draft.date
  return { ...draft, data, date, opened: newer }
}
