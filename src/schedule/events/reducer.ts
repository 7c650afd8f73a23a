import { createReducer, original } from '@reduxjs/toolkit'

import { endOfLatestRun } from '@/core/requests/runs'
import { initialState } from '../initialState'
import { patchUpdateScheduleRequest } from '../timezone/requests'
import { setSelectedScheduleDate } from './actions'
import { formatScheduleEvents } from './items'
import {
  getMedicationHowToTakeMethodsRequest,
  getMedicationSkipReasonRequest,
  getScheduleEventsRequest,
} from './requests'
import { keepingUnchanged } from './unchanged'

const toLabel = ({ key, value }: { key: string; value: string }) => ({ id: key, value })

export const eventsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setSelectedScheduleDate, ({ schedule }, { payload }) => {
      schedule.selectedDate = payload.selectedDate
    })
    .addCase(getScheduleEventsRequest, ({ schedule }, { payload }) => {
      if (payload.setIsLoadingFlag) schedule.loading = true
    })
    .addCase(getScheduleEventsRequest.succeeded, (state, { response }) => {
      const constants = { medicationHowToTakeMethods: state.medicationHowToTakeMethods }
      const fetched = formatScheduleEvents({ ...response.data, constants })
      state.schedule.events = keepingUnchanged(original(state)!.schedule.events, fetched)
      state.searchMedication = initialState.searchMedication
    })
    .addCase(getMedicationHowToTakeMethodsRequest.succeeded, (state, { response }) => {
      state.medicationHowToTakeMethods = response.data.howToTake.map(toLabel)
    })
    .addCase(getMedicationSkipReasonRequest.succeeded, (state, { response }) => {
      state.medicationSkipReason = response.data.map(toLabel)
    })
    .addCase(patchUpdateScheduleRequest.succeeded, (state, { response }) => {
      state.tzChangeMissedMedications = response.data.medicationEvents ?? []
    })
    .addMatcher(endOfLatestRun(getScheduleEventsRequest).match, ({ schedule }) => {
      schedule.loading = false
    }),
)
