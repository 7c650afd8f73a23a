import { createAction } from '@reduxjs/toolkit'

import type { QuestionPage } from './types'

export const enteredQuestion = createAction<QuestionPage>('ENTERED_CUSTOM_QUESTION')
export const leftQuestion = createAction<QuestionPage>('LEFT_CUSTOM_QUESTION')
