import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { endOfRun } from '@/core/requests/runs'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { getAllMedicationsRequest } from '../carePlan/requests'
import {
  fetchSchedule,
  logAsNeededMedication,
  resetLogAppointment,
  resetLogMedicationGroup,
} from './actions'
import { getScheduledEvents } from './refreshEffects'
import {
  createMedicationEventRequest,
  getScheduleEventRequest,
  getScheduleEventsRequest,
  logAppointmentRequest,
  logMedicationBulkRequest,
  logMedicationRequest,
  logRequests,
  unlogAppointmentRequest,
  unlogMedicationBulkRequest,
  unlogMedicationRequest,
} from './requests'
import { onScheduleEventRetrieval } from './retrievalEffects'
import {
  getLogAppointmentData,
  getLogMedicationGroup,
  getLostDoses,
  getUnloggedDoses,
} from './selectors'
import { wasChangedElsewhere } from './wasChangedElsewhere'
import { daysFrom } from './windows'

// By the time that a slow answer comes, the user may have opened another group or appointment.
function* forgetGroupOf(doseIds: string[]): Steps {
  const { medications } = yield* select(getLogMedicationGroup)
  const isItsGroup = medications.some((dose) => doseIds.includes(dose.medicationEventId))
  if (isItsGroup) yield* put(resetLogMedicationGroup())
}

function* forgetAppointment(id: string): Steps {
  const { appointmentId } = yield* select(getLogAppointmentData)
  if (appointmentId === id) yield* put(resetLogAppointment())
}

function* logMedicationSuccess({
  payload,
}: ActionOf<typeof logMedicationRequest.succeeded>): Steps {
  yield* put(getAllMedicationsRequest())
  yield* trackEvent('loggedMedication', {
    'Frequency Type': payload.frequency,
    id: payload.frequency,
  })
}

function* unlogMedicationSuccess({
  payload,
}: ActionOf<typeof unlogMedicationRequest.succeeded>): Steps {
  yield* put(getAllMedicationsRequest())
  yield* trackEvent('untakeMedication', { medicationEventId: payload.medicationEventId })
  yield* getScheduledEvents()
}

function* logMedicationBulkSuccess({
  payload,
}: ActionOf<typeof logMedicationBulkRequest.succeeded>): Steps {
  yield* trackEvent('loggedMedicationBulk')
  yield* forgetGroupOf(payload.medicationEvents.map((dose) => dose.medicationEventId))
}

function* unlogMedicationBulkSuccess({
  payload,
}: ActionOf<typeof unlogMedicationBulkRequest.succeeded>): Steps {
  yield* trackEvent('untakeMedicationBulk')
  yield* forgetGroupOf(payload.medicationEvents)
  yield* getScheduledEvents()
}

function* logAppointmentSuccess({
  payload,
}: ActionOf<typeof logAppointmentRequest.succeeded>): Steps {
  yield* trackEvent('loggedAppointment', { id: payload.appointmentType })
  yield* forgetAppointment(payload.appointmentId)
}

function* unlogAppointmentSuccess({
  payload,
}: ActionOf<typeof unlogAppointmentRequest.succeeded>): Steps {
  yield* trackEvent('unattendAppointment', { appointmentId: payload.appointmentId })
  yield* forgetAppointment(payload.appointmentId)
  yield* getScheduledEvents()
}

/** A dose that was taken must not go on looking open. */
function* onLogFailed(failure: ActionOf<(typeof logRequests)[number]['failed']>): Steps {
  if (wasChangedElsewhere(failure)) yield* getScheduledEvents()
}

/** The open doses of an as-needed medication on a day; nothing if they could not be fetched. */
function* fetchOpenDoses(medicationId: string, day: CalendarDate): Steps<string[] | undefined> {
  const days = daysFrom(day)
  yield* put(fetchSchedule(days))
  const end = yield* takeFirst(endOfRun(getScheduleEventsRequest, days))
  if (!getScheduleEventsRequest.succeeded.match(end)) return undefined
  return end.response.data.medication_events
    .filter((dose) => dose.medicationId === medicationId && dose.status === 'SCHEDULED')
    .map(({ medicationEventId }) => medicationEventId)
}

function* logNewDose(medicationId: string, date: DateLike): Steps {
  const unlogged = (yield* select(getUnloggedDoses))[medicationId]
  const lostOn = (yield* select(getLostDoses))[medicationId]
  const open = unlogged || !lostOn ? [unlogged] : yield* fetchOpenDoses(medicationId, lostOn)
  // Made blindly, it might be there twice.
  if (!open) return
  const [medicationEventId] = open
  yield* put(
    medicationEventId
      ? logMedicationRequest({ medicationEventId, date, notes: '', madeFor: medicationId })
      : createMedicationEventRequest({ medicationId, date }),
  )
}

function* onLogAsNeededMedication({ payload }: ActionOf<typeof logAsNeededMedication>): Steps {
  const { medicationId, medicationEventId, patchMedicationLog } = payload
  const date = payload.logDate ?? Date.now()
  if (!medicationEventId) return yield* logNewDose(medicationId, date)
  yield* put(logMedicationRequest({ patchMedicationLog, medicationEventId, date, notes: '' }))
}

function* createMedicationEventSuccess({
  payload,
  response,
}: ActionOf<typeof createMedicationEventRequest.succeeded>): Steps {
  const { medicationEventId } = response.data
  const { medicationId: madeFor, date } = payload
  yield* put(logMedicationRequest({ medicationEventId, date, notes: '', madeFor }))
}

export function* eventLogSaga(): Steps {
  yield* onEvery(logMedicationRequest.succeeded, logMedicationSuccess)
  yield* onEvery(logMedicationBulkRequest.succeeded, logMedicationBulkSuccess)
  yield* onEvery(unlogMedicationRequest.succeeded, unlogMedicationSuccess)
  yield* onEvery(unlogMedicationBulkRequest.succeeded, unlogMedicationBulkSuccess)
  yield* onEvery(logAppointmentRequest.succeeded, logAppointmentSuccess)
  yield* onEvery(unlogAppointmentRequest.succeeded, unlogAppointmentSuccess)
  yield* onEvery(logAsNeededMedication, onLogAsNeededMedication)
  yield* onEvery(createMedicationEventRequest.succeeded, createMedicationEventSuccess)
  yield* onEvery(
    [
      logMedicationRequest.succeeded,
      logMedicationBulkRequest.succeeded,
      logAppointmentRequest.succeeded,
    ],
    getScheduledEvents,
  )
  yield* onEvery(
    logRequests.map(({ failed }) => failed),
    onLogFailed,
  )
  yield* onEvery(getScheduleEventRequest.succeeded, onScheduleEventRetrieval)
}
