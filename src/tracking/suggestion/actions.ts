import { createAction } from '@reduxjs/toolkit'

import type { SuggestedLogEntry } from '@/settings/feedback/types'

type Suggestion = {
  kind: SuggestedLogEntry
  text: string
  onActionEnd: (isSent: boolean) => void
}

export const sendLogEntrySuggestion = createAction<Suggestion>('SEND_LOG_ENTRY_SUGGESTION')
