import { createReducer } from '@reduxjs/toolkit'

import { setUserSelectedRole } from '../user/actions'
import {
  resetCompleteProfileData,
  setCompleteProfileData,
  setIsProfileCompleted,
  setSelectedTerritory,
} from './actions'
import type { CompleteProfileState } from './types'

const initialState: CompleteProfileState = {
  role: null,
  cancerTypes: [],
  activeTreatments: null,
  personalData: { dateOfBirth: '', gender: '', ethnicity: '' },
  isProfileCompleted: false,
  selectedTerritory: null,
}

export const completeProfileReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCompleteProfileData, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(resetCompleteProfileData, ({ selectedTerritory }) => ({
      ...initialState,
      selectedTerritory,
    }))
    .addCase(setIsProfileCompleted, (state, { payload = true }) => {
      state.isProfileCompleted = payload
    })
    .addCase(setSelectedTerritory, (state, { payload }) => {
      state.selectedTerritory = payload
    })
    .addCase(setUserSelectedRole, (state, { payload }) => {
      state.role = payload.userRole
    }),
)
