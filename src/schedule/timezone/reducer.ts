import { createReducer } from '@reduxjs/toolkit'

import { getUserDetailsRequest } from '@/accounts/user/requests'
import {
  setCurrentTimezone,
  setManualUpdate,
  setNewSuggestedTimezone,
  setScheduleAdjusted,
  setShouldUseSystemTimezone,
  setShowScheduleReminder,
} from './actions'
import { patchUpdateScheduleRequest } from './requests'
import type { TimezoneState } from './types'

const initialState: TimezoneState = {
  currentTimezone: null,
  newSuggestedTimezone: null,
  useSystemTimezone: true,
  showScheduleReminder: false,
  manualUpdate: false,
  scheduleAdjusted: false,
}

/** Outlives a sign-out: the next user's details bring their own zone. */
export const timezoneReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCurrentTimezone, (state, { payload }) => {
      state.currentTimezone = payload
    })
    .addCase(getUserDetailsRequest.succeeded, (state, { response }) => {
      state.currentTimezone = response.data.timezone || null
    })
    .addCase(setNewSuggestedTimezone, (state, { payload }) => {
      state.newSuggestedTimezone = payload
    })
    .addCase(setScheduleAdjusted, (state, { payload }) => {
      state.scheduleAdjusted = payload
    })
    .addCase(patchUpdateScheduleRequest.failed, (state) => {
      state.scheduleAdjusted = false
    })
    .addCase(setShouldUseSystemTimezone, (state, { payload }) => {
      state.useSystemTimezone = payload
    })
    .addCase(setShowScheduleReminder, (state, { payload }) => {
      state.showScheduleReminder = payload
    })
    .addCase(setManualUpdate, (state, { payload }) => {
      state.manualUpdate = payload
    }),
)
