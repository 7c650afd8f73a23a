import { createReducer } from '@reduxjs/toolkit'

import { initialState } from '../initialState'
import { patchUpdateScheduleRequest } from '../timezone/requests'
import { setSelectedScheduleDate } from './actions'
import { formatScheduleEvents } from './items'
import {
  getMedicationHowToTakeMethodsRequest,
  getMedicationSkipReasonRequest,
  getScheduleEventsRequest,
} from './requests'

const toLabel = ({ key, value }: { key: string; value: string }) => ({ id: key, value })

export const eventsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setSelectedScheduleDate, ({ schedule }, { payload }) => {
      schedule.selectedDate = payload.selectedDate
    })
    .addCase(getScheduleEventsRequest, ({ schedule }, { payload }) => {
      schedule.latestRequest = payload.requestNumber
      if (payload.setIsLoadingFlag) schedule.loading = true
    })
    .addCase(getScheduleEventsRequest.succeeded, (state, { response }) => {
      const constants = { medicationHowToTakeMethods: state.medicationHowToTakeMethods }
      state.schedule.events = formatScheduleEvents({ ...response.data, constants })
      state.schedule.loading = false
      state.searchMedication = initialState.searchMedication
    })
    .addCase(getScheduleEventsRequest.failed, ({ schedule }) => {
      schedule.loading = false
    })
    .addCase(getMedicationHowToTakeMethodsRequest.succeeded, (state, { response }) => {
      state.medicationHowToTakeMethods = response.data.howToTake.map(toLabel)
    })
    .addCase(getMedicationSkipReasonRequest.succeeded, (state, { response }) => {
      state.medicationSkipReason = response.data.map(toLabel)
    })
    .addCase(patchUpdateScheduleRequest.succeeded, (state, { response }) => {
      state.tzChangeMissedMedications = response.data.medicationEvents ?? []
    }),
)
