import { createAction } from '@reduxjs/toolkit'

import type { CustomQuestionnaireAnswer, QuestionPage } from './types'

export const enteredQuestion = createAction<QuestionPage>('ENTERED_CUSTOM_QUESTION')
/** Keeps an answer on the phone until the backend has it, whatever becomes of the screen. */
export const keepUnsentAnswer = createAction<
  Omit<CustomQuestionnaireAnswer, 'id'> & { questionnaireEventId: string }
>('KEEP_UNSENT_CUSTOM_ANSWER')
export const leftQuestion = createAction<QuestionPage>('LEFT_CUSTOM_QUESTION')
