import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { crashReporting } from '@/platform/crashReporting'
import { resetLogAppointment, setLogAppointment, setLogMedication } from './actions'
import { formatAppointmentEvent, formatMedicationEvent } from './items'
import type { getScheduleEventRequest } from './requests'
import { getMedicationHowToTakeMethods } from './selectors'

/** Opens the event of a reminder that was not in the loaded schedule. */
export function* onScheduleEventRetrieval({
  payload,
  response: { data },
}: ActionOf<typeof getScheduleEventRequest.succeeded>): Steps {
  if (!payload.logEvent) return
  if ('medicationEventId' in data) {
    const medicationHowToTakeMethods = yield* select(getMedicationHowToTakeMethods)
    const dose = formatMedicationEvent(data, { medicationHowToTakeMethods })
    yield* put(setLogMedication(dose))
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
