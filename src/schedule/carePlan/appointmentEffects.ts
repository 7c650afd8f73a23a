import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalGoBack, globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { endOfDeletion, failedAsGone } from '@/core/requests/endOfDeletion'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { isDateCurrent } from '@/core/time/dates'
import { showDay } from '../calendar/effects'
import { getCurrentDate } from '../calendar/selectors'
import { getChangedPlan } from '../events/refreshEffects'
import { resetCurrentCarePlan } from './actions'
import { allAppointmentsWindow, nearAppointmentsWindow } from './appointmentWindows'
import { confirmChange, followAddedItem } from './firstItemsEffects'
import {
  deleteAppointmentRequest,
  editAppointmentRequest,
  getAllAppointmentsRequest,
  submitAddAppointmentRequest,
  updateAppointmentEventRequest,
} from './requests'
import { getAddAppointmentData, getAllAppointments } from './selectors'

function* submitAddAppointmentSuccess(): Steps {
  yield* put(getAllAppointmentsRequest({ ...allAppointmentsWindow(Date.now()), ...IN_BACKGROUND }))
  yield* getChangedPlan()
  yield* put(resetCurrentCarePlan())
  if (globalIsAt(Route.AddAppointment)) globalNavigate(StackNavigatorRoute.ScheduleTopTabs)
}

function* addAppointmentSuccess({
  payload,
}: ActionOf<typeof submitAddAppointmentRequest.succeeded>): Steps {
  yield* followAddedItem('appointment', yield* select(getAllAppointments))
  yield* submitAddAppointmentSuccess()
  yield* trackEvent('addedAppointment', { 'Appointment Type': payload.appointmentType })
}

function* followToNewDay(startTime?: string): Steps {
  const { startDate } = yield* select(getAddAppointmentData)
  if (startTime && startDate && !isDateCurrent(startTime, startDate)) yield* showDay(startTime)
}

function* editAppointmentSuccess({
  payload,
}: ActionOf<typeof editAppointmentRequest.succeeded>): Steps {
  confirmChange()
  yield* followToNewDay(payload.startTime)
  yield* submitAddAppointmentSuccess()
  yield* trackEvent('editedAppointment', { 'Appointment Type': payload.appointmentType })
}

function* updateAppointmentSuccess(): Steps {
  yield* put(getAllAppointmentsRequest({ ...nearAppointmentsWindow(Date.now()), ...IN_BACKGROUND }))
  yield* getChangedPlan()
  yield* put(resetCurrentCarePlan())
}

function* leaveDeletedAppointment(): Steps {
  const window = allAppointmentsWindow(yield* select(getCurrentDate))
  yield* put(getAllAppointmentsRequest({ ...window, ...IN_BACKGROUND }))
  yield* getChangedPlan()
  if (globalIsAt(Route.AddAppointment, Route.CompletedAppointment)) globalGoBack()
}

function* deleteAppointmentSuccess(): Steps {
  yield* trackEvent('deletedAppointment')
  yield* leaveDeletedAppointment()
}

export function* appointmentSaga(): Steps {
  yield* onEvery(submitAddAppointmentRequest.succeeded, addAppointmentSuccess)
  yield* onEvery(editAppointmentRequest.succeeded, editAppointmentSuccess)
  yield* onEvery(updateAppointmentEventRequest.succeeded, updateAppointmentSuccess)
  yield* onEvery(endOfDeletion(deleteAppointmentRequest), deleteAppointmentSuccess)
  yield* onEvery(failedAsGone(editAppointmentRequest), leaveDeletedAppointment)
}
