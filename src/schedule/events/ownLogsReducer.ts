import { createReducer, isAnyOf, original } from '@reduxjs/toolkit'

import { toInstant } from '@/core/time/instants'
import { editAppointmentRequest } from '../carePlan/requests'
import type { EventStatus } from '../carePlan/types'
import { initialState } from '../initialState'
import type { MyCareState } from '../types'
import { standingOf } from './items'
import { isAppointmentItem, isMedicationItem } from './kinds'
import {
  logAppointmentRequest,
  logMedicationBulkRequest,
  logMedicationRequest,
  logRequests,
  unlogAppointmentRequest,
  unlogMedicationBulkRequest,
  unlogMedicationRequest,
} from './requests'
import type { DoseLog, MedicationItem, ScheduleEvent } from './types'

function changeItems(state: MyCareState, change: (item: ScheduleEvent) => ScheduleEvent[]) {
  state.schedule.events = original(state)!.schedule.events.flatMap(change)
}

function withLog(dose: MedicationItem, status: EventStatus, log: DoseLog | null) {
  const changed = { ...dose, status, log }
  return { ...changed, ...standingOf(changed) }
}

function logDoses(state: MyCareState, ids: string[], status: EventStatus, log: DoseLog) {
  changeItems(state, (item) =>
    isMedicationItem(item) && ids.includes(item.medicationEventId)
      ? [withLog(item, status, { ...item.log, ...log })]
      : [item],
  )
}

function unlogDoses(state: MyCareState, ids: string[]) {
  changeItems(state, (item) => {
    if (!isMedicationItem(item) || !ids.includes(item.medicationEventId)) return [item]
    // Without its log, an as-needed dose is no part of the plan.
    return item.medication.frequency === 'AS_NEEDED' ? [] : [withLog(item, 'SCHEDULED', null)]
  })
}

function setAttendance(state: MyCareState, id: string, isLogged: boolean) {
  changeItems(state, (item) =>
    isAppointmentItem(item) && item.appointmentId === id
      ? [{ ...item, isLogged, status: isLogged ? 'LOGGED' : 'SCHEDULED' }]
      : [item],
  )
}

/**
 * Shows at once what was logged on this phone. Answers to fetches that began before the log, or before
 * a note was saved, are ignored, as they may not know of it.
 */
export const ownLogsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(logMedicationRequest.succeeded, (state, { payload }) => {
      const { medicationEventId, logType = 'LOGGED', date, notes } = payload
      const { skipReasonType, skipReasonNotes } = payload
      const log = { date: toInstant(date), notes, skipReasonType, skipReasonNotes }
      logDoses(state, [medicationEventId], logType, log)
    })
    .addCase(logMedicationBulkRequest.succeeded, (state, { payload }) => {
      const ids = payload.medicationEvents.map(({ medicationEventId }) => medicationEventId)
      logDoses(state, ids, 'LOGGED', { date: toInstant(payload.date) })
    })
    .addCase(unlogMedicationRequest.succeeded, (state, { payload }) =>
      unlogDoses(state, [payload.medicationEventId]),
    )
    .addCase(unlogMedicationBulkRequest.succeeded, (state, { payload }) =>
      unlogDoses(state, payload.medicationEvents),
    )
    .addCase(logAppointmentRequest.succeeded, (state, { payload }) =>
      setAttendance(state, payload.appointmentId, true),
    )
    .addCase(unlogAppointmentRequest.succeeded, (state, { payload }) =>
      setAttendance(state, payload.appointmentId, false),
    )
    .addMatcher(
      isAnyOf(editAppointmentRequest.succeeded, ...logRequests.map(({ succeeded }) => succeeded)),
      ({ scheduleRuns }) => {
        scheduleRuns.beforeLog = scheduleRuns.latest
      },
    ),
)
