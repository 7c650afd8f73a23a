import { createAction } from '@reduxjs/toolkit'

import type { QuestionPage, UnsentAnswer } from './types'

export const enteredQuestion = createAction<QuestionPage>('ENTERED_CUSTOM_QUESTION')
/** Keeps on the phone an answer with which the user leaves, and which the backend does not have. */
export const keepUnsentAnswer = createAction<UnsentAnswer & { questionnaireEventId: string }>(
  'KEEP_UNSENT_CUSTOM_ANSWER',
)
export const leftQuestion = createAction<QuestionPage>('LEFT_CUSTOM_QUESTION')
