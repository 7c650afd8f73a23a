import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { logUserOut } from '@/accounts/authentication/actions'
import {
  clearProgramInvite,
  setCurrentInviteCode,
  setOnboardingCodeResponse,
  setProgramConsentRequired,
} from './actions'
import type { ProgrammesState } from './types'

const noInvite = {
  currentInviteCode: '',
  programConsentRequired: false,
  onboardingCodeResponse: { codeStatus: null, programData: {}, remainingAttempts: null },
}

const initialState: ProgrammesState = noInvite

export const programmesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCurrentInviteCode, (state, { payload }) => {
      state.currentInviteCode = payload
    })
    .addCase(setProgramConsentRequired, (state, { payload }) => {
      state.programConsentRequired = payload
    })
    .addCase(setOnboardingCodeResponse, (state, { payload }) => {
      state.onboardingCodeResponse = payload
    })
    // The name of a programme tells of an illness: the next user of the phone must not see it.
    .addMatcher(isAnyOf(clearProgramInvite, logUserOut), (state) => ({ ...state, ...noInvite })),
)
