import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { isPrevDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import type { Instant } from '@/core/time/instants'
import { editAppointmentRequest } from '../carePlan/requests'
import { initialState } from '../initialState'
import {
  resetLogAppointment,
  resetLogMedication,
  resetLogMedicationGroup,
  setLogAppointment,
  setLogMedication,
  setLogMedicationGroup,
  setSkipMedicationLogNote,
  setSkipMedicationLogReason,
  setTakenMedicationGroupTime,
  setTakenMedicationTime,
} from './actions'
import type { DoseToLog, LogMedicationRecord } from './types'

function doseRecord(dose: DoseToLog, now: number): LogMedicationRecord {
  const skipLog = dose.status === 'SKIPPED' ? dose.log : undefined
  const date = toInstant(dose.date ?? dose.timestamp ?? now)
  return {
    title: dose.title,
    medicationId: dose.medicationId,
    medicationEventId: dose.medicationEventId,
    medication: dose.medication,
    displayMedication: dose.displayMedication,
    status: dose.status,
    log: dose.log,
    date,
    takeTime: null,
    keepsDay: !!dose.log || isPrevDate(date, now),
    skipReasonType: skipLog?.skipReasonType ?? null,
    skipReasonNotes: skipLog?.skipReasonNotes ?? null,
  }
}

/** Today's doses are taken now; those of a day gone by were taken when they were due. */
const proposedTime = (date: Instant, now: number) => (isPrevDate(date, now) ? date : toInstant(now))

/** On what the three log modals were opened, and what was entered there. */
export const logRecordsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setLogMedication, (state, { payload, meta }) => {
      state.logMedication = doseRecord(payload, meta.now)
    })
    .addCase(resetLogMedication, (state) => {
      state.logMedication = initialState.logMedication
    })
    .addCase(setLogMedicationGroup, (state, { payload: { medications }, meta }) => {
      const isLogged = medications.every((dose) => dose.isLogged)
      const takeTime = isLogged ? null : proposedTime(medications[0].date, meta.now)
      state.logMedicationGroup = { medications, takeTime }
    })
    .addCase(resetLogMedicationGroup, (state) => {
      state.logMedicationGroup = initialState.logMedicationGroup
    })
    .addCase(setTakenMedicationGroupTime, (state, { payload }) => {
      Object.assign(state.logMedicationGroup, payload)
    })
    .addCase(setLogAppointment, (state, { payload }) => {
      Object.assign(state.logAppointment, payload)
    })
    .addCase(editAppointmentRequest.succeeded, ({ logAppointment }, { payload }) => {
      if (payload.appointmentId === logAppointment.appointmentId)
        logAppointment.noteBefore = undefined
    })
    .addCase(resetLogAppointment, (state) => {
      state.logAppointment = initialState.logAppointment
    })
    .addMatcher(
      isAnyOf(setTakenMedicationTime, setSkipMedicationLogReason, setSkipMedicationLogNote),
      (state, { payload }) => {
        Object.assign(state.logMedication, payload)
      },
    ),
)
