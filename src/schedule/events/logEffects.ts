import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { resetCurrentFlow } from '@/core/navigation/flow/actions'
import { crashReporting } from '@/platform/crashReporting'
import { getAllMedicationsRequest } from '../carePlan/requests'
import {
  logAsNeededMedication,
  resetLogAppointment,
  resetLogMedicationGroup,
  setLogAppointment,
  setLogMedication,
} from './actions'
import { formatAppointmentEvent, formatMedicationEvent } from './items'
import { getScheduledEvents } from './refreshEffects'
import {
  createMedicationEventRequest,
  getScheduleEventRequest,
  logAppointmentRequest,
  logMedicationBulkRequest,
  logMedicationRequest,
  unlogAppointmentRequest,
  unlogMedicationBulkRequest,
  unlogMedicationRequest,
} from './requests'
import { getMedicationHowToTakeMethods } from './selectors'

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

function* unlogMedicationBulkSuccess(): Steps {
  yield* trackEvent('untakeMedicationBulk')
  yield* put(resetLogMedicationGroup())
  yield* getScheduledEvents()
}

function* logAppointmentSuccess({
  payload,
}: ActionOf<typeof logAppointmentRequest.succeeded>): Steps {
  yield* trackEvent('loggedAppointment', { id: payload.appointmentType })
  yield* put(resetLogAppointment())
}

function* unlogAppointmentSuccess({
  payload,
}: ActionOf<typeof unlogAppointmentRequest.succeeded>): Steps {
  yield* trackEvent('unattendAppointment', { appointmentId: payload.appointmentId })
  yield* put(resetLogAppointment())
  yield* getScheduledEvents()
}

function* logEventSuccess(): Steps {
  yield* put(resetCurrentFlow())
  yield* getScheduledEvents()
}

function* onLogAsNeededMedication({ payload }: ActionOf<typeof logAsNeededMedication>): Steps {
  const { medicationEventId, medicationId, patchMedicationLog } = payload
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
  yield* put(logMedicationRequest({ medicationEventId, date: payload.date, notes: '' }))
}

/** Opens the event of a reminder that was not in the loaded schedule. */
function* onScheduleEventRetrieval({
  payload,
  response: { data },
}: ActionOf<typeof getScheduleEventRequest.succeeded>): Steps {
  if (!payload.logEvent) return
  if ('medicationEventId' in data) {
    const medicationHowToTakeMethods = yield* select(getMedicationHowToTakeMethods)
    yield* put(setLogMedication(formatMedicationEvent(data, { medicationHowToTakeMethods })))
    yield* put(setCurrentModal('LOG_MEDICATION_MODAL'))
  } else if ('appointmentId' in data) {
    yield* put(resetLogAppointment())
    yield* put(setLogAppointment(formatAppointmentEvent(data)))
    yield* put(setCurrentModal('LOG_APPOINTMENT_MODAL'))
  } else {
    crashReporting.captureException(new Error('Unexpected event type'), {
      level: 'warning',
      tags: { eventType: payload.type },
    })
  }
}

export function* eventLogSaga(): Steps {
  yield* onEvery(logMedicationRequest.succeeded, logMedicationSuccess)
  yield* onEvery(logMedicationBulkRequest.succeeded, () => trackEvent('loggedMedicationBulk'))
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
    logEventSuccess,
  )
  yield* onEvery(getScheduleEventRequest.succeeded, onScheduleEventRetrieval)
}
