import { createAction } from '@reduxjs/toolkit'

import type { PlainRoute } from '@/core/navigation/types'
import type { RequestAction } from '@/core/requests/types'
import type { Instant } from '@/core/time/instants'
import type { UserRole } from './types'
import type { Units } from './units'

/** The session of a user whose one-time code was verified. */
export const setAuthenticated = createAction('SET_IS_AUTHENTICATED')
export const setMixpanelIdentified = createAction('SET_MIXPANEL_IDENTIFIED')
/** The account's new address, under which its tokens lie already. */
export const setUserEmail = createAction<string>('SET_USER_EMAIL')
export const setAccountCreatedDate = createAction<Instant>('SET_ACCOUNT_CREATED_DATE')
export const setUserPhoneNumber = createAction<string>('SET_USER_PHONE_NUMBER')
export const setPhoneNumberVerified = createAction<boolean>('SET_PHONE_NUMBER_VERIFIED')
/** Readings are stored in the account's units, and wait for such a change. */
export const changeUnits = createAction<{
  units: Partial<Units>
  failsQuietly?: boolean
  onEnd?: () => void
}>('CHANGE_UNITS')
/** No treatment was named at the sign-up. */
export const setHasNoActiveTreatments = createAction('SET_HAS_NO_ACTIVE_TREATMENTS')
/** A role chosen on a screen; it is stored, and leads on. */
export const submitUserSelectedRole = createAction<UserRole>('SUBMIT_USER_SELECTED_ROLE')
export const setUserSelectedRole = createAction<{ userRole: UserRole }>('SET_USER_SELECTED_ROLE')
export const setKelbrinModalVisible = createAction<boolean>('SET_KELBRIN_CONSENT_MODAL_VISIBLE')
export const clearStateTokens = createAction('CLEAR_STATE_TOKENS')
export const resetUserDetails = createAction('RESET_USER_DETAILS')

/** Moves tokens that earlier versions kept in the stored state into the secure store. */
export const TEMPORARY__processTokens = createAction<{ onComplete: () => void }>(
  'TEMPORARY__PROCESS_TOKENS',
)

/** Asks for a new access token on behalf of a request that was refused. */
export const getUserAccessToken = createAction<{ carriedAction: RequestAction }>(
  'GET_USER_ACCESS_TOKEN',
)
/** Has the user prove by finger or face who they are, which renews the session. */
export const startBiometryCheck = createAction<{ email: string; nextScreen?: PlainRoute }>(
  'START_BIOMETRY_CHECK',
)
/** New tokens lie in the secure store. */
export const userTokenWasSet = createAction('USER_TOKEN_WAS_SET')
/** The refresh token is of no use any more: the user must give the password. */
export const refreshSession = createAction('REFRESH_SESSION')
/** The refresh token that the user unlocked, or nothing. */
export const retrievedRefreshToken = createAction<string | null>('RETRIEVED_REFRESH_TOKEN')
