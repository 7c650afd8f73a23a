import { createReducer } from '@reduxjs/toolkit'

import { patchUserDataRequest } from '@/accounts/user/requests'
import { endOfRun } from '@/core/requests/runs'
import { anotherUserSignedIn } from '@/core/signIn/actions'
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
  isAdjustmentOwed: false,
  isAdjusting: false,
}

/** Outlives a sign-out: the next user's details bring their own zone. */
export const timezoneReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCurrentTimezone, (state, { payload }) => {
      state.currentTimezone = payload
    })
    .addCase(setNewSuggestedTimezone, (state, { payload }) => {
      state.newSuggestedTimezone = payload
    })
    .addCase(setScheduleAdjusted, (state, { payload }) => {
      state.scheduleAdjusted = payload
    })
    .addCase(patchUserDataRequest.succeeded, (state, { payload }) => {
      if (payload.timezone) state.isAdjustmentOwed = !!payload.keepTimezone
    })
    .addCase(patchUpdateScheduleRequest, (state) => {
      state.isAdjusting = true
    })
    .addCase(patchUpdateScheduleRequest.succeeded, (state) => {
      state.isAdjustmentOwed = false
    })
    .addCase(anotherUserSignedIn, (state) => {
      state.currentTimezone = null
      state.isAdjustmentOwed = false
    })
    .addCase(setShouldUseSystemTimezone, (state, { payload }) => {
      state.useSystemTimezone = payload
    })
    .addCase(setShowScheduleReminder, (state, { payload }) => {
      state.showScheduleReminder = payload
    })
    .addCase(setManualUpdate, (state, { payload }) => {
      state.manualUpdate = payload
    })
    .addMatcher(endOfRun(patchUpdateScheduleRequest).match, (state) => {
      state.isAdjusting = false
    }),
)
