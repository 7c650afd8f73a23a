import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { isPrevDate, toDate } from '@/core/time/dates'
import { isSameMinute, toInstant } from '@/core/time/instants'
import type { Instant } from '@/core/time/instants'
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
import type {
  DoseGroup,
  DoseToLog,
  LogMedicationGroupRecord,
  LogMedicationRecord,
  MedicationItem,
} from './types'

function doseRecord(dose: DoseToLog, now: number): LogMedicationRecord {
  const skipLog = dose.status === 'SKIPPED' ? dose.log : undefined
  const takeTime = toInstant(dose.log?.date ?? dose.timestamp ?? now)
  return {
    title: dose.title,
    medicationId: dose.medicationId,
    medicationEventId: dose.medicationEventId,
    medication: dose.medication,
    displayMedication: dose.displayMedication,
    status: dose.status,
    log: dose.log,
    date: toInstant(dose.date ?? now),
    takeTime,
    keepsDay: !!dose.log || isPrevDate(takeTime, now),
    skipReasonType: skipLog?.skipReasonType ?? null,
    skipReasonNotes: skipLog?.skipReasonNotes ?? null,
  }
}

/** Today's doses are taken now; those of a day gone by were taken when they were due. */
const proposedTime = (date: Instant, now: number) => (isPrevDate(date, now) ? date : toInstant(now))

/** The time of their logs, if it is the same for all. */
function commonTime(doses: MedicationItem[]) {
  const times = doses.map(({ date, log }) => toDate(log?.date ?? date))
  return times.every((time) => isSameMinute(time, times[0])) ? toInstant(times[0]) : null
}

function groupRecord({ medications }: DoseGroup, now: number): LogMedicationGroupRecord {
  const date = toInstant(medications[0].date)
  const isMedicationGroupLogged = medications.every(({ isLogged }) => isLogged)
  const takeTime = isMedicationGroupLogged ? commonTime(medications) : proposedTime(date, now)
  return { medications, isMedicationGroupLogged, date, takeTime }
}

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
    .addCase(setTakenMedicationGroupTime, (state, { payload }) => {
      Object.assign(state.logMedicationGroup, payload)
    })
    .addCase(setLogAppointment, (state, { payload }) => {
      Object.assign(state.logAppointment, payload)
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
