import type { CurrentUserRecord } from '../user/types'

export type FirstScreen = 'selectRole' | 'programConsent' | 'diagnosisDetails' | 'app'

/** Where a user lands once the app knows the account. */
export function firstScreenOf(record: CurrentUserRecord, isInvitePending = false): FirstScreen {
  const { userRole, signupCancerTypes = [], projects = [], dob, gender } = record
  if (!userRole) return 'selectRole'
  if (userRole !== 'PATIENT') return 'app'
  if (isInvitePending) return 'programConsent'
  const isInProject = projects.some(({ consentGiven }) => consentGiven)
  const isPersonUnknown = isInProject && !(dob && gender)
  return signupCancerTypes.length === 0 || isPersonUnknown ? 'diagnosisDetails' : 'app'
}
