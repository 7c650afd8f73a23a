import { createReducer } from '@reduxjs/toolkit'

import { setLastUser } from '@/accounts/authentication/actions'
import { bringsAccount } from '@/accounts/user/requests'
import { markFavourite } from '@/content/articles/favourites'
import { setFavouriteArticleRequest } from '@/content/articles/requests'
import { isEndOf } from '@/core/requests/runs'
import { anotherUserSignedIn } from '@/core/signIn/actions'
import {
  clearProgramInvite,
  inviteEnteredSignedOut,
  setCurrentInviteCode,
  setCurrentProject,
  setOnboardingCodeResponse,
  setProgramConsentRequired,
} from './actions'
import {
  getPendingProgramRequest,
  getUserProjectsArticlesRequest,
  newInviteCodeRequest,
} from './requests'
import type { ProgrammesState } from './types'

const noInvite = {
  currentInviteCode: '',
  programConsentRequired: false,
  onboardingCodeResponse: { codeStatus: null, programData: {}, remainingAttempts: null },
  isInviteUnclaimed: false,
}

const initialState: ProgrammesState = {
  ...noInvite,
  newCode: 'unsent',
  projects: [],
  currentProjectId: null,
  projectsArticles: [],
  pendingConsentPrograms: [],
}

/** A check that asks for no consent was made by the last user, and is not the newcomer's. */
const newcomersInvite = ({
  currentInviteCode,
  programConsentRequired,
  onboardingCodeResponse,
}: ProgrammesState) => ({
  currentInviteCode,
  ...(programConsentRequired && { programConsentRequired, onboardingCodeResponse }),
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
      state.newCode = 'unsent'
    })
    .addCase(newInviteCodeRequest, (state) => {
      state.newCode = 'sending'
    })
    .addCase(clearProgramInvite, (state) => ({ ...state, ...noInvite }))
    .addCase(setCurrentProject, (state, { payload }) => {
      state.currentProjectId = payload
    })
    .addCase(getPendingProgramRequest.succeeded, (state, { response }) => {
      state.pendingConsentPrograms = response.data
    })
    .addCase(getUserProjectsArticlesRequest.succeeded, (state, { response }) => {
      state.projectsArticles = response.data
    })
    .addCase(setFavouriteArticleRequest.succeeded, (state, { payload }) => {
      for (const { articles } of state.projectsArticles) markFavourite(articles, payload)
    })
    .addCase(inviteEnteredSignedOut, (state) => {
      state.isInviteUnclaimed = true
    })
    .addCase(setLastUser, (state) => {
      state.isInviteUnclaimed = false
    })
    // The name of a programme tells of an illness: the next user of the phone must not see it.
    .addCase(anotherUserSignedIn, (state) => ({
      ...initialState,
      ...(state.isInviteUnclaimed && newcomersInvite(state)),
    }))
    .addMatcher(bringsAccount, (state, { response }) => {
      state.projects = response.data.projects ?? []
    })
    .addMatcher(isEndOf([newInviteCodeRequest]), (state, action) => {
      if (state.newCode !== 'sending') return
      state.newCode = newInviteCodeRequest.succeeded.match(action) ? 'sent' : 'unsent'
    }),
)
