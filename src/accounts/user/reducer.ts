import { createReducer } from '@reduxjs/toolkit'

import { signinRequest } from '../authentication/requests'
import * as actions from './actions'
import { keptEmail } from './keptEmail'
import { isStaff } from './isStaff'
import * as requests from './requests'
import type { CurrentUserRecord, UserState } from './types'

const initialState: UserState = {
  isAuthenticated: false,
  isMixpanelIdentified: false,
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
  defaultUnitsSet: false,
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
  flags: record.flags ?? null,
  isNewUser: false,
  weeklyEmailConsent: record.weeklyEmailConsent ?? false,
  marketingConsent: record.marketingConsent ?? false,
  dateCreated: record.dateCreated ?? null,
  dateOfBirth: record.dob ?? null,
  disableFreeText: record.disableFreeText ?? false,
  temperatureUnit: record.temperatureUnit ?? '',
  weightUnit: record.weightUnit ?? '',
  projects: record.projects ?? [],
  timezone: record.timezone,
})

export const userReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(signinRequest.succeeded, (state, { payload, response }) => {
      state.email = keptEmail(payload.email, response.data.user?.email)
      state.id = response.data.userId ?? null
      state.isNewUser = false
    })
    .addCase(requests.getUserDetailsRequest.succeeded, (state, { response }) => {
      Object.assign(state, fromRecord(response.data))
      state.disableNotes = response.data.disableNotes ?? {}
    })
    .addCase(requests.patchUserDataRequest.succeeded, (state, { response }) => {
      Object.assign(state, fromRecord(response.data))
    })
    .addCase(requests.getUserProjectsRequest.succeeded, (state, { response }) => {
      state.projects = response.data.projects ?? []
    })
    .addCase(requests.setUserTemperatureUnitRequest.succeeded, (state, { payload }) => {
      state.temperatureUnit = payload.id
    })
    .addCase(requests.setUserWeightUnitRequest.succeeded, (state, { payload }) => {
      state.weightUnit = payload.id
    })
    .addCase(actions.setAuthenticated, (state) => {
      state.isAuthenticated = true
    })
    .addCase(actions.setMixpanelIdentified, (state) => {
      state.isMixpanelIdentified = true
    })
    .addCase(actions.setDefaultUnitsSet, (state, { payload }) => {
      state.defaultUnitsSet = payload
    })
    .addCase(actions.setUserPhoneNumber, (state, { payload }) => {
      state.phoneNumber = payload
    })
    .addCase(actions.setPhoneNumberVerified, (state, { payload }) => {
      state.phoneNumberVerified = payload
    })
    .addCase(actions.clearStateTokens, (state) => {
      state.accessToken = null
      state.refreshToken = null
    })
    .addCase(actions.resetUserDetails, () => initialState),
)
