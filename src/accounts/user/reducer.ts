import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { signinRequest } from '../authentication/requests'
import { resetPasswordRequest, setUpdatePasswordRequest } from '../passwordReset/requests'
import { submitUserProfileRequest } from '../profile/requests'
import { signupRequest } from '../signUp/requests'
import * as actions from './actions'
import { isStaff } from './isStaff'
import { isSameAddress, keptEmail } from './keptEmail'
import { addNewsMatchers } from './newsReducer'
import * as requests from './requests'
import type { CurrentUserRecord, UserState } from './types'

const initialState: UserState = {
  isAuthenticated: false,
  isMixpanelIdentified: false,
  kelbrinConsentModalVisible: false,
  id: null,
  email: '',
  phoneNumber: '',
  phoneNumberVerified: false,
  firstName: '',
  lastName: '',
  isEmployee: null,
  hasNoActiveTreatments: false,
  role: '',
  flags: null,
  isNewUser: false,
  emailVerified: false,
  weeklyEmailConsent: false,
  marketingConsent: false,
  dateCreated: null,
  dateOfBirth: null,
  disableFreeText: false,
  temperatureUnit: 'celsius',
  weightUnit: 'kilograms',
  areUnitsUncertain: false,
  news: {
    count: 0,
    askedAt: {},
    readAt: 0,
    changedAt: { units: 0, flags: 0, profile: 0, timezone: 0 },
  },
  disableNotes: {},
  projects: [],
  accessToken: null,
  refreshToken: null,
}

/** What the slice takes of the account's record; a field that the record lacks becomes empty. */
const fromRecord = (record: CurrentUserRecord): Partial<UserState> => ({
  firstName: record.firstName ?? '',
  lastName: record.lastName ?? '',
  phoneNumber: record.phoneNumber ?? '',
  emailVerified: record.emailVerified ?? false,
  isEmployee: isStaff(record.email),
  hasNoActiveTreatments: !record.signupActiveTreatments?.length,
  role: record.userRole ?? '',
  isNewUser: false,
  weeklyEmailConsent: record.weeklyEmailConsent ?? false,
  marketingConsent: record.marketingConsent ?? false,
  dateCreated: record.dateCreated ?? null,
  dateOfBirth: record.dob ?? null,
  disableFreeText: record.disableFreeText ?? false,
  projects: record.projects ?? [],
})

const isSignedIn = isAnyOf(signinRequest.succeeded, setUpdatePasswordRequest.succeeded)

/** Nothing of one user is left for the next. */
const stateFor = (email: string, state: UserState) => ({
  ...(isSameAddress(email, state.email) ? state : initialState),
  email,
})

export const userReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(signupRequest.succeeded, (state, { payload, response }) => ({
      ...initialState,
      id: response.data.userId ?? null,
      email: payload.userEmail,
      firstName: payload.firstName,
      lastName: payload.lastName,
      role: state.role,
      isEmployee: isStaff(payload.userEmail),
      isNewUser: true,
      weeklyEmailConsent: payload.isEmailSubscriptionConfirmed,
      marketingConsent: payload.isEmailSubscriptionConfirmed,
    }))
    .addCase(submitUserProfileRequest.succeeded, (state, { response: { data } }) => {
      state.firstName = data.firstName || state.firstName
      state.lastName = data.lastName || state.lastName
      state.role = data.userRole || state.role
    })
    .addCase(resetPasswordRequest.succeeded, (state, { payload }) =>
      // Tokens are found by the address: while signed in it stays that of the session.
      state.isAuthenticated ? state : stateFor(payload.email, state),
    )
    .addCase(requests.getUserDetailsRequest.succeeded, (state, { response }) => {
      Object.assign(state, fromRecord(response.data))
      state.disableNotes = response.data.disableNotes ?? {}
    })
    .addCase(requests.patchUserDataRequest.succeeded, (state, { payload, response }) => {
      // The answer may be older than a role that was saved meanwhile.
      const role = response.data.userRole || state.role
      Object.assign(state, fromRecord(response.data), { role })
      if (payload.timezone) state.timezone = response.data.timezone
    })
    .addCase(requests.getUserProjectsRequest.succeeded, (state, { response }) => {
      state.projects = response.data.projects ?? []
    })
    .addCase(requests.setUserFlagsRequest.succeeded, (state, { payload }) => {
      // The details that follow may fail, and the next write must not start from the old list.
      state.flags = payload.flags
    })
    .addCase(actions.setAuthenticated, (state) => {
      state.isAuthenticated = true
    })
    .addCase(actions.setMixpanelIdentified, (state) => {
      state.isMixpanelIdentified = true
    })
    .addCase(actions.setKelbrinModalVisible, (state, { payload }) => {
      state.kelbrinConsentModalVisible = payload
    })
    .addCase(actions.setHasNoActiveTreatments, (state) => {
      state.hasNoActiveTreatments = true
    })
    .addCase(actions.setUserSelectedRole, (state, { payload }) => {
      state.role = payload.userRole
    })
    .addCase(actions.setAccountCreatedDate, (state, { payload }) => {
      state.dateCreated = payload
    })
    .addCase(actions.setUserEmail, (state, { payload }) => {
      state.email = payload
    })
    .addCase(actions.setUserPhoneNumber, (state, { payload }) => {
      state.phoneNumber = payload
    })
    .addCase(actions.setPhoneNumberVerified, (state, { payload }) => {
      state.phoneNumberVerified = payload
    })
    .addCase(actions.resetUserDetails, () => initialState)
    // Newer tokens lie in the secure store: the next start must not put the old ones over them.
    .addMatcher(isAnyOf(actions.clearStateTokens, actions.userTokenWasSet), (state) => {
      state.accessToken = null
      state.refreshToken = null
    })
    .addMatcher(isSignedIn, (state, { payload, response: { data } }) => {
      const known = stateFor(keptEmail(payload.email, data.user?.email), state)
      return { ...known, id: data.userId ?? known.id, isNewUser: false }
    })
  addNewsMatchers(builder)
})
