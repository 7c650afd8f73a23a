import { hasText } from '@/core/requests/hasText'
import type { RequestRules } from '@/core/requests/types'
import type { CurrentUserRecord } from './types'

const isAccount = hasText('email')

/** The account's record replaces what the app knows, so nothing else may pass for it. */
export const accountAnswer: RequestRules<CurrentUserRecord> = {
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
export const accountChangeAnswer: RequestRules<CurrentUserRecord> = {
  ...accountAnswer,
  isSound: (body) => !body || isAccount(body),
}
