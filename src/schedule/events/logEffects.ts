import { getIsAuthenticated } from '@/accounts/user/selectors'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { endOfRun } from '@/core/requests/runs'
import { IN_BACKGROUND } from '@/core/requests/steering'
import type { RequestAction } from '@/core/requests/types'
import { I18n } from '@/i18n/I18n'
import { ShowToast } from '@/ui/toast/showToast'
import { getAllMedicationsRequest } from '../carePlan/requests'
import { timeInWords } from '../logging/timeInWords'
import { logAsNeededMedication, resetLogAppointment, resetLogMedicationGroup } from './actions'
import { getChangedPlan, getScheduledEvents } from './refreshEffects'
import {
  createMedicationEventRequest,
  getScheduleEventRequest,
  logAppointmentRequest,
  logMedicationBulkRequest,
  logMedicationRequest,
  logRequests,
  unlogAppointmentRequest,
  unlogMedicationBulkRequest,
  unlogMedicationRequest,
} from './requests'
import { onScheduleEventRetrieval } from './retrievalEffects'
import { getLogAppointmentData, getLogMedicationGroup } from './selectors'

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
  yield* put(getAllMedicationsRequest(IN_BACKGROUND))
  yield* trackEvent('loggedMedication', {
    'Frequency Type': payload.frequency,
    id: payload.frequency,
  })
}

function* unlogMedicationSuccess({
  payload,
}: ActionOf<typeof unlogMedicationRequest.succeeded>): Steps {
  yield* put(getAllMedicationsRequest(IN_BACKGROUND))
  yield* trackEvent('untakeMedication', { medicationEventId: payload.medicationEventId })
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
}

function* onLogAsNeededMedication({ payload }: ActionOf<typeof logAsNeededMedication>): Steps {
  const { medicationId, medicationEventId, patchMedicationLog } = payload
  const date = payload.logDate ?? Date.now()
  yield* put(
    medicationEventId
      ? logMedicationRequest({ patchMedicationLog, medicationEventId, date, notes: '' })
      : createMedicationEventRequest({ medicationId, date }),
  )
}

function* createMedicationEventSuccess({
  payload,
  response,
}: ActionOf<typeof createMedicationEventRequest.succeeded>): Steps {
  const { medicationEventId } = response.data
  const { medicationId: madeFor, date } = payload
  yield* put(
    logMedicationRequest({ medicationEventId, date, notes: '', madeFor, isWaitedFor: true }),
  )
}

/**
 * A log that failed may have been stored, also one whose answer came too late for its sign-in. A dose
 * that was taken must not go on looking open.
 */
function* onLogEnd(end: RequestAction): Steps {
  if (!(yield* select(getIsAuthenticated))) return
  const isNewDose = logMedicationRequest.succeeded.match(end) && !!end.payload.madeFor
  if (!isNewDose) return yield* getScheduledEvents()
  // Its new card may lie out of sight, and the dose would be logged again.
  const timestamp = timeInWords(end.payload.date)
  ShowToast('SUCCESS_CUSTOM', I18n.t('app.mycare.logMedicationModal.takenAtGroup', { timestamp }))
  yield* getChangedPlan()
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
    logRequests.map((request) => endOfRun(request)),
    onLogEnd,
  )
  yield* onEvery(getScheduleEventRequest.succeeded, onScheduleEventRetrieval)
}
