import { createReducer } from '@reduxjs/toolkit'

import { isLatest } from '@/core/requests/numbered'
import { initialState } from '../initialState'
import {
  resetCurrentCarePlan,
  resetEditCycleError,
  resetShowHint,
  setAddItemType,
  setCoachMarksState,
  setEditAppointmentData,
  setEditMedication,
  setEditNextCycleDate,
  setInitialAddAppointmentData,
  setShowHint,
} from './actions'
import { proposedAppointment } from './proposedAppointment'
import { getAllAppointmentsRequest, getAllMedicationsRequest } from './requests'

export const carePlanReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getAllMedicationsRequest, ({ listFetches }, { payload }) => {
      listFetches.medications.latestRequest = payload.requestNumber
    })
    .addCase(getAllMedicationsRequest.succeeded, (state, { payload, response }) => {
      if (isLatest(payload, state.listFetches.medications)) state.medications = response.data
    })
    .addCase(getAllAppointmentsRequest, ({ listFetches }, { payload }) => {
      listFetches.appointments.latestRequest = payload.requestNumber
    })
    .addCase(getAllAppointmentsRequest.succeeded, (state, { payload, response }) => {
      if (isLatest(payload, state.listFetches.appointments)) state.appointments = response.data
    })
    .addCase(setEditMedication, (state, { payload }) => {
      state.currentCarePlan = { careplanId: payload.careplan.careplanId }
    })
    .addCase(resetCurrentCarePlan, (state) => {
      state.currentCarePlan = initialState.currentCarePlan
    })
    .addCase(setEditAppointmentData, (state, { payload }) => {
      const { startDate, endDate } = payload
      state.addAppointment = {
        ...payload,
        date: startDate,
        startTime: startDate,
        endTime: endDate ?? '',
      }
    })
    .addCase(setInitialAddAppointmentData, (state, { meta }) => {
      state.addAppointment = {
        ...initialState.addAppointment,
        ...proposedAppointment(state.schedule.selectedDate, meta.now),
        careplanId: state.currentCarePlan.careplanId,
      }
    })
    .addCase(setEditNextCycleDate, (state, { payload: { startDate, cycleId } }) => {
      state.cycleData = { startDate, cycleId: cycleId ?? state.cycleData.cycleId, error: null }
    })
    .addCase(resetEditCycleError, (state) => {
      state.cycleData.error = null
    })
    .addCase(setAddItemType, (state, { payload }) => {
      state.itemToAddType = payload
    })
    .addCase(setShowHint, (state) => {
      state.showHint = true
    })
    .addCase(resetShowHint, (state) => {
      state.showHint = false
    })
    .addCase(setCoachMarksState, (state, { payload }) => {
      state.coachMarksState = payload
    }),
)
