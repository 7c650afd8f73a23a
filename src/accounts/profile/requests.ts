import type { PlainRoute } from '@/core/navigation/types'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { formatCalendarDate } from '@/core/time/dates'
import { anAccount } from '../user/readers'
import type { CurrentUserRecord, UserRole } from '../user/types'

type ProfileChange = {
  userEmail?: string
  firstName?: string
  lastName?: string
  userRole?: UserRole
  cancerTypes?: unknown[]
  signupActiveTreatments?: string[]
  gender?: string
  ethnicity?: string
  /** The day, or a moment of it on the phone's clock. */
  dob?: string
}

type ChangeOptions = {
  /** The route or the tab that opens once the change is saved. */
  nextScreen?: PlainRoute
  isProfileCompleted?: boolean
  oldEmail?: string
}

export const submitUserProfileRequest = defineRequest<
  ProfileChange & ChangeOptions,
  CurrentUserRecord
>(
  'SUBMIT_USER_PROFILE_REQUEST',
  (change) => ({
    method: 'patch',
    url: api`api/v1/current`,
    data: {
      email: change.userEmail,
      firstName: change.firstName,
      lastName: change.lastName,
      userRole: change.userRole,
      cancerTypes: change.cancerTypes,
      signupActiveTreatments: change.signupActiveTreatments,
      gender: change.gender,
      ethnicity: change.ethnicity,
      ...(change.dob && { dob: formatCalendarDate(change.dob) }),
    },
  }),
  { reads: anAccount, isReadBack: true },
)
