import { createAction } from '@reduxjs/toolkit'

import type { SuggestedLogEntry } from './types'

export const setFeedbackText = createAction<string>('SET_FEEDBACK_TEXT')
export const setSuggestLogEntry = createAction<SuggestedLogEntry | null>('SET_SUGGEST_LOG_ENTRY')
export const setIsFeedbackSubmitted = createAction<boolean>('SET_IS_FEEDBACK_SUBMITTED')
