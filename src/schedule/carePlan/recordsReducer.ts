import { createReducer } from '@reduxjs/toolkit'

import { isOvertaken } from '@/core/requests/runs'
import { followMedication, formatAppointmentEvent } from '../events/items'
import { isAppointmentItem, isMedicationItem } from '../events/kinds'
import { initialState } from '../initialState'
import type { MyCareState } from '../types'
import { medicationsMovedToZone } from './actions'
import { changedAppointment, changedMedication, withMovedCycle } from './changedRecords'
import {
  editAppointmentRequest,
  editMedicationRequest,
  editNextCycleStartDateRequest,
  getAllAppointmentsRequest,
  getAllMedicationsRequest,
} from './requests'
import type { MedicationRecord } from './types'

/** A medication stands in the list and with each of its doses; a form may open from either. */
function changeMedications(
  state: MyCareState,
  change: (before: MedicationRecord) => MedicationRecord,
) {
  state.medications = state.medications.map(change)
  for (const item of state.schedule.events)
    if (isMedicationItem(item)) item.medication = change(item.medication)
}

const only =
  (id: string, change: (before: MedicationRecord) => MedicationRecord) =>
  (medication: MedicationRecord) =>
    medication.medicationId === id ? change(medication) : medication

/** The plan as it was last fetched, and as it was changed here since: the fetch that follows may fail. */
export const recordsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getAllMedicationsRequest.succeeded, (state, answer) => {
      if (!isOvertaken(answer)) state.medications = answer.response.data
    })
    .addCase(getAllAppointmentsRequest.succeeded, (state, answer) => {
      if (!isOvertaken(answer)) state.appointments = answer.response.data
    })
    .addCase(editMedicationRequest.succeeded, (state, answer) => {
      const change = (before: MedicationRecord) => changedMedication(before, answer)
      const { medicationId } = answer.payload
      changeMedications(state, only(medicationId, change))
      state.schedule.events = state.schedule.events.map((item) =>
        isMedicationItem(item) && item.medicationId === medicationId && item.status === 'SCHEDULED'
          ? followMedication(item, state)
          : item,
      )
    })
    .addCase(editNextCycleStartDateRequest.succeeded, (state, answer) => {
      const change = (before: MedicationRecord) => withMovedCycle(before, answer)
      changeMedications(state, only(answer.payload.medicationId, change))
    })
    .addCase(medicationsMovedToZone, (state, { payload: timezone }) => {
      changeMedications(state, (medication) => ({ ...medication, timezone }))
    })
    .addCase(editAppointmentRequest.succeeded, (state, answer) => {
      const { appointmentId } = answer.payload
      state.appointments = state.appointments.map((one) =>
        one.appointmentId === appointmentId ? changedAppointment(one, answer) : one,
      )
      state.schedule.events = state.schedule.events.map((item) =>
        isAppointmentItem(item) && item.appointmentId === appointmentId
          ? formatAppointmentEvent(changedAppointment(item, answer))
          : item,
      )
    }),
)
