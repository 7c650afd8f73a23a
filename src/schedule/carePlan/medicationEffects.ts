import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery, onLeading } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { createInfoAction } from '@/core/errors/actions'
import { globalGoBack, globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { endOfDeletion, failedAsGone } from '@/core/requests/endOfDeletion'
import { endOfRun } from '@/core/requests/runs'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { getTimezone } from '@/platform/device'
import { requestCaledarDateChange } from '../calendar/actions'
import { logAsNeededMedication } from '../events/actions'
import { getChangedPlan } from '../events/refreshEffects'
import { createMedicationEventRequest, logMedicationRequest } from '../events/requests'
import { followsPhone } from '../timezone/effects'
import { patchUpdateScheduleRequest } from '../timezone/requests'
import { getHomeOrPhoneTimezone } from '../timezone/selectors'
import { addMedication, medicationsMovedToZone, resetEditCycleError } from './actions'
import { confirmChange, followAddedItem } from './firstItemsEffects'
import {
  addMedicationRequest,
  deleteMedicationRequest,
  editMedicationRequest,
  editNextCycleStartDateRequest,
  getAllMedicationsRequest,
} from './requests'
import { getAllMedications, selectMedicationToAddData } from './selectors'
import type { MedicationToAdd, SaveOptions } from './types'

/** Before any medication is known there is no home clock to keep to but the phone's own. */
function* zoneOfNewMedication(): Steps<string> {
  const isFirst = (yield* select(getAllMedications)).length === 0
  if (isFirst && (yield* followsPhone())) return getTimezone()
  return yield* select(getHomeOrPhoneTimezone)
}

function* onAddMedication({ payload }: ActionOf<typeof addMedication>): Steps {
  const medicationData = yield* select(selectMedicationToAddData)
  const isAsNeeded = medicationData.frequency === 'AS_NEEDED'
  const timezone = yield* zoneOfNewMedication()
  // A second tap on Done may come before the spinner, and would double every dose.
  yield* sendAndWait(addMedicationRequest({ ...payload, medicationData, isAsNeeded, timezone }))
}

const openPlan = ({ isNavigatedFromCyclesList }: SaveOptions) =>
  globalNavigate(isNavigatedFromCyclesList ? Route.ManageSchedule : Route.DailySchedule)

function* hasLogFailed(medicationId: string): Steps<boolean> {
  const making = yield* takeFirst(endOfRun(createMedicationEventRequest, { medicationId }))
  if (!createMedicationEventRequest.succeeded.match(making))
    return createMedicationEventRequest.failed.match(making)
  const logging = yield* takeFirst(endOfRun(logMedicationRequest, { madeFor: medicationId }))
  return logMedicationRequest.failed.match(logging)
}

/** An as-needed medication is added because a dose of it was taken. An answer may not say its id. */
function* logFirstDose(medicationId: string | undefined, { time }: MedicationToAdd): Steps {
  if (medicationId) {
    const dose = { medicationEventId: null, frequency: 'AS_NEEDED', logDate: time } as const
    yield* put(logAsNeededMedication({ ...dose, medicationId }))
  }
  if (!medicationId || (yield* hasLogFailed(medicationId)))
    yield* put(createInfoAction('app.mycare.addAsRequiredMedication.doseInDoubt'))
}

function* addMedicationSuccess(added: ActionOf<typeof addMedicationRequest.succeeded>): Steps {
  const { medicationData, isAsNeeded } = added.payload
  yield* getChangedPlan()
  openPlan(added.payload)
  yield* followAddedItem('medication', yield* select(getAllMedications))
  yield* put(getAllMedicationsRequest(IN_BACKGROUND))
  yield* trackEvent('newMedicationAdded', { 'Frequency Type': medicationData.frequency })
  if (!isAsNeeded) return
  if (medicationData.startDate)
    yield* put(requestCaledarDateChange({ date: medicationData.startDate }))
  // Comes last, as its message would be replaced by that of any later failure.
  yield* logFirstDose(added.response.data.medicationId, medicationData)
}

function* editMedicationSuccess(edited: ActionOf<typeof editMedicationRequest.succeeded>): Steps {
  confirmChange()
  yield* getChangedPlan()
  if (globalIsAt(Route.Medication)) openPlan(edited.payload)
  yield* put(getAllMedicationsRequest(IN_BACKGROUND))
  yield* trackEvent('editedMedication', {
    'Frequency Type': edited.payload.medicationData.frequency,
  })
}

const isMedicationOpen = () =>
  globalIsAt(Route.Medication, Route.MedicationCycles, Route.CompletedMedication)

function* leaveDeletedMedication({ payload }: { payload: SaveOptions }): Steps {
  yield* put(getAllMedicationsRequest(IN_BACKGROUND))
  yield* getChangedPlan()
  if (!isMedicationOpen()) return
  // One step back would lead to the cycles of the medication that is gone.
  if (payload.isNavigatedFromCyclesList) globalNavigate(StackNavigatorRoute.ScheduleTopTabs)
  else globalGoBack()
}

function* deleteMedicationSuccess(deleted: ActionOf<typeof deleteMedicationRequest>): Steps {
  yield* trackEvent('deletedMedication')
  yield* leaveDeletedMedication(deleted)
}

function* editNextCycleStartDateSuccess(): Steps {
  confirmChange()
  yield* put(resetEditCycleError())
  yield* put(getAllMedicationsRequest(IN_BACKGROUND))
  yield* getChangedPlan()
  if (globalIsAt(Route.EditCycle)) globalNavigate(Route.ManageSchedule)
}

function* onScheduleAdjusted(): Steps {
  yield* put(medicationsMovedToZone(yield* select(getHomeOrPhoneTimezone)))
  yield* put(getAllMedicationsRequest(IN_BACKGROUND))
}

export function* medicationSaga(): Steps {
  yield* onLeading(addMedication, onAddMedication)
  yield* onEvery(addMedicationRequest.succeeded, addMedicationSuccess)
  yield* onEvery(editMedicationRequest.succeeded, editMedicationSuccess)
  yield* onEvery(endOfDeletion(deleteMedicationRequest), deleteMedicationSuccess)
  yield* onEvery(failedAsGone(editMedicationRequest), leaveDeletedMedication)
  yield* onEvery(editNextCycleStartDateRequest.succeeded, editNextCycleStartDateSuccess)
  yield* onEvery(patchUpdateScheduleRequest.succeeded, onScheduleAdjusted)
}
