import { createSelector } from '@reduxjs/toolkit'

import { KELBRIN_CONSENT_KEY } from '@/programmes/types'
import type { UserFlag, UserProject, WithUser } from './types'
import { temperatureUnitsIds, temperatureUnitsMap, weightUnitsMap } from './units'

const NO_FLAGS: UserFlag[] = []
const NO_PROJECTS: UserProject[] = []

export const getUserId = ({ user }: WithUser) => user.id
export const getIsAuthenticated = ({ user }: WithUser) => user.isAuthenticated
export const getIsMixpanelIdentified = ({ user }: WithUser) => user.isMixpanelIdentified
export const getUserEmail = ({ user }: WithUser) => user.email
export const getUserFirstName = ({ user }: WithUser) => user.firstName
export const getUserLastName = ({ user }: WithUser) => user.lastName
export const getUserPhoneNumber = ({ user }: WithUser) => user.phoneNumber
export const getPhoneNumberVerified = ({ user }: WithUser) => user.phoneNumberVerified
export const getIsEmployee = ({ user }: WithUser) => user.isEmployee
export const getHasNoActiveTreatments = ({ user }: WithUser) => user.hasNoActiveTreatments
export const getIsNewUser = ({ user }: WithUser) => user.isNewUser
export const getUserRole = ({ user }: WithUser) => user.role
export const getAllowFreeText = ({ user }: WithUser) => !user.disableFreeText
export const getAreUnitsUncertain = ({ user }: WithUser) => user.areUnitsUncertain
export const getAccountNews = ({ user }: WithUser) => user.news
/** The account was asked once more, and has not answered yet. */
export const getIsNewsAwaited = ({ user: { news } }: WithUser) =>
  Object.values(news.askedAt).some((asked = 0) => asked > news.readAt)
export const getDisableNotes = ({ user }: WithUser) => user.disableNotes
export const getUserAccountCreatedDate = ({ user }: WithUser) => user.dateCreated
export const getUserDateOfBirth = ({ user }: WithUser) => user.dateOfBirth
export const getWeeklyEmailConsent = ({ user }: WithUser) => user.weeklyEmailConsent
export const getMarketingConsent = ({ user }: WithUser) => user.marketingConsent
export const getUserFlags = ({ user }: WithUser) => user.flags ?? NO_FLAGS
export const getProjectsConsents = ({ user }: WithUser) => user.projects ?? NO_PROJECTS

export const getConsentedProjects = createSelector([getProjectsConsents], (projects) =>
  projects.filter(({ consentGiven }) => consentGiven),
)

/** Whether the user takes part in the research of the partner hospital. */
export const getIsKelbrinResearchAccepted = (state: WithUser) =>
  getUserFlags(state).some((flag) => flag?.key === KELBRIN_CONSENT_KEY && !!flag.value)

export const getSelectedTemperatureUnitId = ({ user }: WithUser) =>
  user.temperatureUnit || temperatureUnitsIds.celsius

// The backend may know units that this version doesn't.
export const getSelectedTemperatureUnit = (state: WithUser) =>
  temperatureUnitsMap[getSelectedTemperatureUnitId(state)] ?? temperatureUnitsMap.celsius

export const getSelectedWeightUnit = ({ user }: WithUser) =>
  weightUnitsMap[user.weightUnit || 'kilograms'] ?? weightUnitsMap.kilograms

export const getStateAccessToken = ({ user }: WithUser) => user.accessToken
export const getStateRefreshToken = ({ user }: WithUser) => user.refreshToken
