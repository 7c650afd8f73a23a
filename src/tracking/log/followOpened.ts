import type { SymptomDraft } from './drafts'
import type { LogEntry } from './types'

/** A log that is being edited takes over what another phone has made of it, but for what was changed here. */
export function followOpened(draft: SymptomDraft, logs: LogEntry[]) {
  const { opened, data: { grade, notes } = {} } = draft
  const newer = logs.find(({ logId }) => logId === draft.logId)
  if (!opened || !newer) return
  draft.data = {
    ...newer.data,
    ...(grade !== opened.data.grade && { grade }),
    ...(notes !== opened.data.notes && { notes }),
  }
  if (draft.date === opened.date) draft.date = newer.date
  draft.opened = newer
}
