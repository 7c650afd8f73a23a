import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { patchUserDataRequest } from '@/accounts/user/requests'
import { endOfRun } from '@/core/requests/runs'
import { anotherUserSignedIn } from '@/core/signIn/actions'
import { getAllMedicationsRequest } from '../carePlan/requests'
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

const isEndOfAdjustment = isAnyOf(
  endOfRun(patchUserDataRequest, { keepTimezone: true }).match,
  endOfRun(patchUpdateScheduleRequest).match,
)

/** Outlives a sign-out: the next user's details bring their own zone. */
export const timezoneReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCurrentTimezone, (state, { payload }) => {
      // An adjustment to the former home zone is no longer wanted.
      if (payload !== state.currentTimezone) state.isAdjustmentOwed = false
      state.currentTimezone = payload
    })
    .addCase(setNewSuggestedTimezone, (state, { payload }) => {
      state.newSuggestedTimezone = payload
    })
    .addCase(setScheduleAdjusted, (state, { payload }) => {
      state.scheduleAdjusted = payload
    })
    .addCase(patchUserDataRequest, (state, { payload }) => {
      if (payload.timezone) state.isAdjustmentOwed = state.isAdjusting = !!payload.keepTimezone
    })
    .addCase(patchUpdateScheduleRequest, (state) => {
      state.isAdjusting = true
    })
    .addCase(patchUpdateScheduleRequest.succeeded, (state) => {
      state.isAdjustmentOwed = false
    })
    .addCase(getAllMedicationsRequest.succeeded, (state, { response }) => {
      const haveMoved = response.data.every(({ timezone }) => timezone === state.currentTimezone)
      if (haveMoved) state.isAdjustmentOwed = false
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
    .addMatcher(isEndOfAdjustment, (state) => {
      state.isAdjusting = false
    }),
)
