import { createReducer } from '@reduxjs/toolkit'

import { isOvertaken } from '@/core/requests/runs'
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
import { formDataOf } from './formDataOf'
import { getAllAppointmentsRequest } from './requests'

export const carePlanReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getAllAppointmentsRequest.succeeded, (state, answer) => {
      const { appointmentId } = state.addAppointment
      const opened = answer.response.data.find((one) => one.appointmentId === appointmentId)
      if (opened && !isOvertaken(answer)) state.addAppointment = formDataOf(opened)
    })
    .addCase(setEditMedication, (state, { payload }) => {
      state.currentCarePlan = { careplanId: payload.careplan.careplanId }
    })
    .addCase(resetCurrentCarePlan, (state) => {
      state.currentCarePlan = initialState.currentCarePlan
    })
    .addCase(setEditAppointmentData, (state, { payload }) => {
      state.addAppointment = formDataOf(payload)
    })
    .addCase(setInitialAddAppointmentData, (state) => {
      state.addAppointment = {
        ...initialState.addAppointment,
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
