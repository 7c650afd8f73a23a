import type { StoredSlice } from '@/core/storedState/types'
import { initialState } from './initialState'

type LastUnsent = Record<string, { questionId: string; answer: string | null }>

const { customQuestionnaireSpec, customQuestionnaireEvent } = initialState

export const questionnaireStateMigration: StoredSlice['steps'] = {
  0: (stored) => ({ ...stored, customQuestionnaireSpec, customQuestionnaireEvent }),
  // Definitions got a picture.
  1: (stored) => ({ ...stored, customQuestionnaireSpec }),
  // Only the last unsent answer to each questionnaire was kept.
  2: ({ unsentAnswers = {}, ...stored }) => ({
    ...stored,
    unsentAnswers: Object.fromEntries(
      Object.entries(unsentAnswers as LastUnsent).map(([eventId, { questionId, answer }]) => [
        eventId,
        { [questionId]: answer },
      ]),
    ),
  }),
}
