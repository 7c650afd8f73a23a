import type { StoredSlice } from '@/core/storedState/types'
import { initialState } from './initialState'

const { customQuestionnaireSpec, customQuestionnaireEvent } = initialState

export const questionnaireStateMigration: StoredSlice['steps'] = {
  0: (stored) => ({ ...stored, customQuestionnaireSpec, customQuestionnaireEvent }),
  // Definitions got a picture.
  1: (stored) => ({ ...stored, customQuestionnaireSpec }),
}
