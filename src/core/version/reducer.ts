import { createReducer } from '@reduxjs/toolkit'

import { updateLatestVersionPrompt } from './actions'
import { getLatestVersionRequest } from './requests'
import type { VersionState } from './types'

const initialState: VersionState = {
  latest: '',
  minimum: null,
  releaseNotes: null,
  latestVersionPrompt: '',
}

export const versionReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getLatestVersionRequest.succeeded, (state, { response }) => {
      const { latest = '', minimum = null, releaseNotes = null } = response.data
      Object.assign(state, { latest, minimum, releaseNotes })
    })
    .addCase(updateLatestVersionPrompt, (state, { payload }) => {
      state.latestVersionPrompt = payload
    }),
)
