import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { isPrevDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { initialState } from '../initialState'
import {
  resetLogAppointment,
  resetLogMedication,
  resetLogMedicationGroup,
  setLogAppointment,
  setLogMedication,
  setLogMedicationGroup,
  setLogMedicationGroupTime,
  setLogMedicationTime,
  setSkipMedicationLogNote,
  setSkipMedicationLogReason,
  setTakenMedicationGroupTime,
  setTakenMedicationTime,
} from './actions'
import type { DoseGroup, DoseToLog, LogMedicationGroupRecord, LogMedicationRecord } from './types'

function doseRecord(dose: DoseToLog, now: number): LogMedicationRecord {
  const isSkipped = dose.status === 'SKIPPED'
  const skipLog = isSkipped ? dose.log : undefined
  return {
    title: dose.title,
    medicationId: dose.medicationId,
    medicationEventId: dose.medicationEventId,
    medication: dose.medication,
    displayMedication: dose.displayMedication,
    isLogged: dose.isLogged,
    isSkipped,
    date: toInstant(dose.date ?? now),
    logTime: toInstant(dose.time ?? now),
    takeTime: toInstant(dose.log?.date ?? dose.timestamp ?? now),
    skipReasonType: skipLog?.skipReasonType ?? null,
    skipReasonNotes: skipLog?.skipReasonNotes ?? null,
  }
}

/** Today's doses are taken now; those of a day gone by were taken when they were due. */
const proposedTime = ({ date, log }: DoseGroup, now: number) =>
  log?.date ?? (date && isPrevDate(date, now) ? date : now)

const groupRecord = (group: DoseGroup, now: number): LogMedicationGroupRecord => ({
  medications: group.medications,
  isMedicationGroupLogged: group.isMedicationGroupLogged,
  date: toInstant(group.date ?? now),
  logTime: toInstant(group.time),
  takeTime: toInstant(proposedTime(group, now)),
})

/** What the three log modals show. */
export const logRecordsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setLogMedication, (state, { payload, meta }) => {
      state.logMedication = doseRecord(payload, meta.now)
    })
    .addCase(resetLogMedication, (state) => {
      state.logMedication = initialState.logMedication
    })
    .addCase(setLogMedicationGroup, (state, { payload, meta }) => {
      state.logMedicationGroup = groupRecord(payload, meta.now)
    })
    .addCase(resetLogMedicationGroup, (state) => {
      state.logMedicationGroup = initialState.logMedicationGroup
    })
    .addCase(setLogAppointment, (state, { payload }) => {
      Object.assign(state.logAppointment, payload)
    })
    .addCase(resetLogAppointment, (state) => {
      state.logAppointment = initialState.logAppointment
    })
    .addMatcher(
      isAnyOf(
        setLogMedicationTime,
        setTakenMedicationTime,
        setSkipMedicationLogReason,
        setSkipMedicationLogNote,
      ),
      (state, { payload }) => {
        Object.assign(state.logMedication, payload)
      },
    )
    .addMatcher(
      isAnyOf(setLogMedicationGroupTime, setTakenMedicationGroupTime),
      (state, { payload }) => {
        Object.assign(state.logMedicationGroup, payload)
      },
    ),
)
