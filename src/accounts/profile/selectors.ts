import { createSelector } from '@reduxjs/toolkit'

import { getCancerTypesList } from './cancerTypes/selectors'
import { formatEthnicity } from './options'
import type { WithCompleteProfile } from './types'
import { unreadCancerTypes, withCatalogueIds } from './withCatalogueIds'

export const getProfile = ({ completeProfile }: WithCompleteProfile) => completeProfile
export const getSelectedCancerTypeFromState = ({ completeProfile }: WithCompleteProfile) =>
  completeProfile.cancerTypes
export const getProfileDateOfBirth = ({ completeProfile }: WithCompleteProfile) =>
  completeProfile.personalData.dateOfBirth
export const getUserGender = ({ completeProfile }: WithCompleteProfile) =>
  completeProfile.personalData.gender
export const getUserEthnicity = ({ completeProfile }: WithCompleteProfile) =>
  formatEthnicity(completeProfile.personalData.ethnicity)

/** The user's cancer types, named by the ids of the catalogue. */
export const getCancerTypes = createSelector(
  [getSelectedCancerTypeFromState, getCancerTypesList],
  withCatalogueIds,
)
export const getUnreadCancerTypes = createSelector(
  [getSelectedCancerTypeFromState],
  unreadCancerTypes,
)
