import { createReducer } from '@reduxjs/toolkit'

import { isOvertaken } from '@/core/requests/runs'
import { formatAppointmentEvent } from '../events/items'
import { isAppointmentItem } from '../events/kinds'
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
import { changedAppointment } from './changedAppointment'
import { proposedAppointment } from './proposedAppointment'
import {
  editAppointmentRequest,
  getAllAppointmentsRequest,
  getAllMedicationsRequest,
} from './requests'
import type { Appointment, AppointmentFormData } from './types'

const formDataOf = (appointment: Appointment): AppointmentFormData => ({
  ...appointment,
  date: appointment.startDate,
  startTime: appointment.startDate,
  endTime: appointment.endDate ?? '',
})

export const carePlanReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getAllMedicationsRequest.succeeded, (state, answer) => {
      if (!isOvertaken(answer)) state.medications = answer.response.data
    })
    .addCase(getAllAppointmentsRequest.succeeded, (state, answer) => {
      if (isOvertaken(answer)) return
      const { data } = answer.response
      const opened = data.find((one) => one.appointmentId === state.addAppointment.appointmentId)
      state.appointments = data
      if (opened) state.addAppointment = formDataOf(opened)
    })
    .addCase(editAppointmentRequest.succeeded, (state, answer) => {
      const isChanged = (one: object) =>
        'appointmentId' in one && one.appointmentId === answer.payload.appointmentId
      state.appointments = state.appointments.map((one) =>
        isChanged(one) ? changedAppointment(one, answer) : one,
      )
      state.schedule.events = state.schedule.events.map((item) =>
        isAppointmentItem(item) && isChanged(item)
          ? formatAppointmentEvent(changedAppointment(item, answer))
          : item,
      )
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
