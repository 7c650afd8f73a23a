import type { SymptomDraft } from './drafts'
import type { LogEntry } from './types'

/** The draft with what another phone has changed in its log, except where the user has too. */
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
