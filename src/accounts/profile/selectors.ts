import { createSelector } from '@reduxjs/toolkit'

import { getCancerTypesList } from './cancerTypes/selectors'
import type { WithCompleteProfile } from './types'
import { withCatalogueIds } from './withCatalogueIds'

export const getSelectedTerritory = ({ completeProfile }: WithCompleteProfile) =>
  completeProfile.selectedTerritory
export const getSelectedCancerTypeFromState = ({ completeProfile }: WithCompleteProfile) =>
  completeProfile.cancerTypes
export const getProfileDateOfBirth = ({ completeProfile }: WithCompleteProfile) =>
  completeProfile.personalData.dateOfBirth
export const getUserGender = ({ completeProfile }: WithCompleteProfile) =>
  completeProfile.personalData.gender

/** The user's cancer types, named by the ids of the catalogue. */
export const getCancerTypes = createSelector(
  [getSelectedCancerTypeFromState, getCancerTypesList],
  withCatalogueIds,
)
