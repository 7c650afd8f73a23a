import { trackEvent } from '@/core/analytics/trackEvent'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { getCurrentModal } from '@/core/modals/selectors'
import type { WithModals } from '@/core/modals/types'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { showDay } from '@/schedule/calendar/effects'
import {
  resetLogAppointment,
  resetLogMedication,
  resetLogMedicationGroup,
  setLogAppointment,
  setLogMedication,
  setLogMedicationGroup,
} from '@/schedule/events/actions'
import {
  getIsItemBeingLogged,
  isAppointmentItem,
  isMedicationItem,
  isOpenDose,
} from '@/schedule/events/kinds'
import { getDoseGroupInModal } from '@/schedule/events/openModals'
import { getScheduleEventRequest } from '@/schedule/events/requests'
import { getEventsBeingLogged, getScheduleEvents } from '@/schedule/events/selectors'
import type { MedicationItem } from '@/schedule/events/types'
import type { WithMyCare } from '@/schedule/types'

export type RemindedItem = { eventType: string; itemId: string }

const fetchAndOpen = (type: 'medication' | 'appointment', eventId: string) =>
  put(getScheduleEventRequest({ type, eventId, logEvent: true }))

function* openGroup(medications: MedicationItem[]): Steps {
  yield* put(setLogMedicationGroup({ medications }))
  yield* put(setCurrentModal('LOG_MEDICATION_GROUP_MODAL'))
}

const getIsInOpenGroup = (id: string) => (state: WithModals & WithMyCare) =>
  getCurrentModal(state) === 'LOG_MEDICATION_GROUP_MODAL' &&
  !!getDoseGroupInModal(state)?.medications.some((dose) => String(dose.medicationEventId) === id)

function* openDose(id: string): Steps {
  const doses = (yield* select(getScheduleEvents)).filter(isMedicationItem)
  const dose = doses.find(({ medicationEventId }) => String(medicationEventId) === id)
  if (!dose) return yield* fetchAndOpen('medication', id)
  // One whose log is on its way would be logged a second time.
  const idsInFlight = yield* select(getEventsBeingLogged)
  const dueTogether = doses.filter(
    (other) =>
      other.date === dose.date && isOpenDose(other) && !getIsItemBeingLogged(other, idsInFlight),
  )
  // A dose that was taken meanwhile opens alone and says so: the others would seem to include it.
  if (dueTogether.includes(dose) && dueTogether.length > 1) return yield* openGroup(dueTogether)
  yield* put(setLogMedication(dose))
  yield* put(setCurrentModal('LOG_MEDICATION_MODAL'))
}

function* openAppointment(id: string): Steps {
  const appointments = (yield* select(getScheduleEvents)).filter(isAppointmentItem)
  const appointment = appointments.find(({ appointmentId }) => String(appointmentId) === id)
  if (!appointment) return yield* fetchAndOpen('appointment', id)
  yield* put(setLogAppointment(appointment))
  yield* put(setCurrentModal('LOG_APPOINTMENT_MODAL'))
}

/** Opens the dose of a reminder, with the open ones that are due with it, or its appointment. */
export function* openLogModal({ eventType, itemId }: RemindedItem): Steps {
  if (eventType === 'medication') {
    yield* trackEvent('App opened from medication push')
    // What was entered there stays.
    if (yield* select(getIsInOpenGroup(itemId))) return
  }
  // The daily list shows what becomes of the dose.
  if (globalIsAt(Route.ManageSchedule, Route.AllTMA)) globalNavigate(Route.DailySchedule)
  yield* showDay(Date.now())
  yield* put(resetLogMedication())
  yield* put(resetLogMedicationGroup())
  yield* put(resetLogAppointment())
  if (eventType === 'medication') yield* openDose(itemId)
  if (eventType === 'appointment') yield* openAppointment(itemId)
}
