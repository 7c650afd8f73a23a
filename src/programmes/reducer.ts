import { createReducer } from '@reduxjs/toolkit'

import { anotherUserSignedIn, setLastUser } from '@/accounts/authentication/actions'
import {
  clearProgramInvite,
  inviteEnteredSignedOut,
  setCurrentInviteCode,
  setOnboardingCodeResponse,
  setProgramConsentRequired,
} from './actions'
import type { ProgrammesState } from './types'

const noInvite = {
  currentInviteCode: '',
  programConsentRequired: false,
  onboardingCodeResponse: { codeStatus: null, programData: {}, remainingAttempts: null },
  isInviteUnclaimed: false,
}

const initialState: ProgrammesState = noInvite

const inviteOf = (state: ProgrammesState) => ({
  currentInviteCode: state.currentInviteCode,
  programConsentRequired: state.programConsentRequired,
  onboardingCodeResponse: state.onboardingCodeResponse,
})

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
    .addCase(clearProgramInvite, (state) => ({ ...state, ...noInvite }))
    .addCase(inviteEnteredSignedOut, (state) => {
      state.isInviteUnclaimed = true
    })
    .addCase(setLastUser, (state) => {
      state.isInviteUnclaimed = false
    })
    // The name of a programme tells of an illness: the next user of the phone must not see it.
    .addCase(anotherUserSignedIn, (state) => ({
      ...initialState,
      ...(state.isInviteUnclaimed && inviteOf(state)),
    })),
)
