import { createReducer } from '@reduxjs/toolkit'

import { buildSettings } from '@/platform/buildSettings'
import { setAndroidHideAppPreview } from './actions'
import type { SecurityState } from './types'

const initialState: SecurityState = {
  androidHideAppPreview: !!buildSettings.HIDE_APP_BACKGROUND_PREVIEW,
}

export const securityReducer = createReducer(initialState, (builder) =>
  builder.addCase(setAndroidHideAppPreview, (state, { payload }) => {
    state.androidHideAppPreview = payload
  }),
)
