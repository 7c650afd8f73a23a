import type { CurrentUserRecord } from '../user/types'
import type { CompleteProfileState } from './types'

/** What the profile takes of the account's record. */
export const profileOf = (
  record: CurrentUserRecord,
): Omit<CompleteProfileState, 'isProfileCompleted' | 'selectedTerritory'> => ({
  role: record.userRole ?? '',
  cancerTypes: record.cancerTypes ?? [],
  activeTreatments: record.signupActiveTreatments ?? null,
  personalData: {
    dateOfBirth: record.dob ?? '',
    gender: record.gender ?? '',
    ethnicity: record.ethnicity ?? '',
  },
})
