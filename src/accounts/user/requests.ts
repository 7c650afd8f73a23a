import { isAnyOf } from '@reduxjs/toolkit'

import type { PlainRoute } from '@/core/navigation/types'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { tokenAnswer } from '../authentication/tokenAnswer'
import { anAccount } from './readers'
import type { CurrentUserRecord, UserFlag, UserRole } from './types'
import type { TemperatureUnitId, WeightUnitId } from './units'

type DetailsOptions = {
  /** The request follows a verified one-time code; a failure then signs the user out. */
  isFreshStart?: boolean
  isAfterAuthenticationFlow?: boolean
  /** The role of a new user, who chose it before there was an account to keep it. */
  chosenRole?: UserRole | ''
  shouldNavigate?: boolean
  updatePreviews?: boolean
}

export const getUserDetailsRequest = defineRequest<DetailsOptions | void, CurrentUserRecord>(
  'GET_USER_DETAILS_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current` }),
  { reads: anAccount, isWaitedFor: true },
)

/** Reads the account once more, for what may have changed elsewhere. */
export const getUserProjectsRequest = defineRequest<
  { navigate?: PlainRoute } | void,
  CurrentUserRecord
>('GET_USER_PROJECTS_REQUEST', () => ({ method: 'get', url: api`api/v1/current` }), {
  reads: anAccount,
})

/** Either brings the whole account. */
export const bringsAccount = isAnyOf(
  getUserDetailsRequest.succeeded,
  getUserProjectsRequest.succeeded,
)

export const getUserAccessTokenRequest = defineRequest<
  void,
  { accessToken?: string; refreshToken?: string }
>(
  'GET_USER_ACCESS_TOKEN_REQUEST',
  () => ({
    method: 'post',
    url: api`api/v1/auth/refresh`,
    data: {},
  }),
  { ...tokenAnswer, isRenewal: true },
)

type AccountChange = Partial<
  Pick<CurrentUserRecord, 'timezone' | 'weeklyEmailConsent' | 'marketingConsent'> & {
    stepsAppleHealthEnabled: boolean
    stepsGoogleFitEnabled: boolean
    stepsFitbitEnabled: boolean
  }
>

type ChangeOptions = {
  /** No confirmation follows a change of the time zone. */
  silent?: boolean
  /** The doses keep their clock times in the new time zone, and so move. */
  keepTimezone?: boolean
}

export const patchUserDataRequest = defineRequest<AccountChange & ChangeOptions, CurrentUserRecord>(
  'PATCH_USER_DATA_REQUEST',
  ({ silent, keepTimezone, ...data }) => ({
    method: 'patch',
    url: api`api/v1/current`,
    data,
  }),
  { reads: anAccount, isReadBack: true },
)

// Sent by `changeUnits` alone, as no reading may be on its way meanwhile. A reading in the wrong unit
// is a false fever, or a missed one: the account itself says which unit it has taken.
const aUnitChange = { reads: anAccount.part, isReadBack: true }

export const setUserTemperatureUnitRequest = defineRequest<
  { id: TemperatureUnitId },
  Partial<CurrentUserRecord>
>(
  'SET_USER_TEMPERATURE_UNIT_REQUEST',
  ({ id }) => ({ method: 'patch', url: api`api/v1/current`, data: { temperatureUnit: id } }),
  aUnitChange,
)
export const setUserWeightUnitRequest = defineRequest<
  { id: WeightUnitId },
  Partial<CurrentUserRecord>
>(
  'SET_USER_WEIGHT_UNIT_REQUEST',
  ({ id }) => ({ method: 'patch', url: api`api/v1/current`, data: { weightUnit: id } }),
  aUnitChange,
)

/** Sent by `changeFlags` alone: whatever the list lacks is deleted. */
export const setUserFlagsRequest = defineRequest<{ flags: UserFlag[] }, object>(
  'SET_USER_FLAGS_REQUEST',
  ({ flags }) => ({ method: 'post', url: api`api/v1/current/flags`, data: flags }),
)
