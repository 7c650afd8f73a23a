import { hasText } from '@/core/requests/hasText'
import type { AnswerRules } from '@/core/requests/types'
import type { CurrentUserRecord } from './types'

const isAccount = hasText('email')

/** The account's record replaces what the app knows, so nothing else may pass for it. */
export const accountAnswer: AnswerRules<CurrentUserRecord> = {
  isSound: isAccount,
  fallbacks: {
    projects: [],
    flags: [],
    availableCourses: {},
    cancerTypes: [],
    signupCancerTypes: [],
    signupActiveTreatments: [],
    disableNotes: {},
  },
}

/** A change may also be confirmed without a body. */
export const accountChangeAnswer: AnswerRules<CurrentUserRecord> = {
  ...accountAnswer,
  isSound: (body) => !body || isAccount(body),
}
