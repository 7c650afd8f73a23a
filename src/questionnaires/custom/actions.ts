import { createAction } from '@reduxjs/toolkit'

import type { QuestionAnswer, QuestionPage } from './types'

export const enteredQuestion = createAction<QuestionPage>('ENTERED_CUSTOM_QUESTION')
/** Keeps on the phone the answer with which the last question was left. */
export const keepLastAnswer = createAction<{
  questionnaireEventId: string
  value: QuestionAnswer['value']
}>('KEEP_LAST_CUSTOM_ANSWER')

export const leftQuestion = createAction<QuestionPage>('LEFT_CUSTOM_QUESTION')
