import { createSelector } from '@reduxjs/toolkit'

import type { UserFlag, UserProject, WithUser } from './types'
import { temperatureUnitsMap, weightUnitsMap } from './units'

const NO_FLAGS: UserFlag[] = []
const NO_PROJECTS: UserProject[] = []

export const getUserId = ({ user }: WithUser) => user.id
export const getIsAuthenticated = ({ user }: WithUser) => user.isAuthenticated
export const getUserEmail = ({ user }: WithUser) => user.email
/** Whose answers the app waits for: the account's id, or its address where it has no id. */
export const getAccountOwner = ({ user }: WithUser) => user.id ?? (user.email || null)
export const getUserFirstName = ({ user }: WithUser) => user.firstName
export const getUserLastName = ({ user }: WithUser) => user.lastName
export const getUserPhoneNumber = ({ user }: WithUser) => user.phoneNumber
export const getPhoneNumberVerified = ({ user }: WithUser) => user.phoneNumberVerified
export const getIsEmployee = ({ user }: WithUser) => user.isEmployee
export const getHasNoActiveTreatments = ({ user }: WithUser) => user.hasNoActiveTreatments
export const getIsNewUser = ({ user }: WithUser) => user.isNewUser
export const getUserRole = ({ user }: WithUser) => user.role
export const getAllowFreeText = ({ user }: WithUser) => !user.disableFreeText
export const getDefaultUnitsSet = ({ user }: WithUser) => user.defaultUnitsSet
export const getDisableNotes = ({ user }: WithUser) => user.disableNotes
export const getUserAccountCreatedDate = ({ user }: WithUser) => user.dateCreated
export const getUserFlags = ({ user }: WithUser) => user.flags ?? NO_FLAGS
export const getProjectsConsents = ({ user }: WithUser) => user.projects ?? NO_PROJECTS

export const getConsentedProjects = createSelector([getProjectsConsents], (projects) =>
  projects.filter(({ consentGiven }) => consentGiven),
)

export const getSelectedTemperatureUnit = ({ user }: WithUser) =>
  temperatureUnitsMap[user.temperatureUnit || 'celsius'] ?? temperatureUnitsMap.celsius

export const getSelectedWeightUnit = ({ user }: WithUser) =>
  weightUnitsMap[user.weightUnit || 'kilograms'] ?? weightUnitsMap.kilograms

export const getStateAccessToken = ({ user }: WithUser) => user.accessToken
export const getStateRefreshToken = ({ user }: WithUser) => user.refreshToken
