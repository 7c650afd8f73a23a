import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { getCurrentModal } from '@/core/modals/selectors'
import { endOfRun } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'
import { toInstant } from '@/core/time/instants'
import {
  reloadTodaySchedule,
  setLogMedicationGroup,
  setTakenMedicationGroupTime,
} from '../events/actions'
import { getIsItemBeingLogged, isMedicationItem, isOpenDose } from '../events/kinds'
import { awaitSchedule } from '../events/refreshEffects'
import {
  logMedicationBulkRequest,
  logMedicationRequest,
  unlogMedicationRequest,
} from '../events/requests'
import { getEventsBeingLogged, getLogMedication, getScheduleEvents } from '../events/selectors'
import type { MedicationItem } from '../events/types'
import { logDose } from './actions'
import { isOfConcern } from './skip/skipMedicationId'

type GroupLogFailure = ActionOf<typeof logMedicationBulkRequest.failed>

/** The dose has a log already, or is gone. */
const isOutdated = (status?: number | string) => status === 409 || status === 404

function* endOfUnlog(id: string): Steps<'ended' | 'signedOut'> {
  const ending = yield* takeFirst(
    endOfRun(unlogMedicationRequest, { medicationEventId: id }),
    logUserOut,
  )
  return logUserOut.match(ending) ? 'signedOut' : 'ended'
}

function* onLogged({ payload }: ActionOf<typeof logMedicationRequest.succeeded>): Steps {
  const isSkip = payload.logType === 'SKIPPED'
  if (isSkip && isOfConcern(payload.skipReasonType))
    yield* put(setCurrentModal('SKIP_CONCERN_MODAL'))
}

/**
 * A skip that could not be saved is asked for again, with the reason that was given, unless the dose
 * has a log already or is gone.
 */
function* onLogFailed({
  payload: { logType, medicationEventId },
  status,
}: ActionOf<typeof logMedicationRequest.failed>): Steps {
  if (logType !== 'SKIPPED' || isOutdated(status)) return
  const isStillThere = (yield* select(getLogMedication)).medicationEventId === medicationEventId
  if (isStillThere) yield* put(setCurrentModal('LOG_MEDICATION_MODAL'))
}

/** One whose log is on its way would be logged a second time. */
function* dosesToLog({ medicationEvents }: GroupLogFailure['payload']): Steps<MedicationItem[]> {
  const ids = medicationEvents.map(({ medicationEventId }) => medicationEventId)
  const idsInFlight = yield* select(getEventsBeingLogged)
  return (yield* select(getScheduleEvents))
    .filter(isMedicationItem)
    .filter((dose) => ids.includes(dose.medicationEventId) && isOpenDose(dose))
    .filter((dose) => !getIsItemBeingLogged(dose, idsInFlight))
}

/**
 * A group is refused as a whole when another phone has logged one of its doses. Those that are still
 * open are asked for again, with the time that was given.
 */
function* onGroupLogFailed({ payload, status }: GroupLogFailure): Steps {
  if (payload.patchMedicationBulkLog || !isOutdated(status)) return
  if (!(yield* awaitSchedule(reloadTodaySchedule()))) return
  const medications = yield* dosesToLog(payload)
  const isAnotherOpen = (yield* select(getCurrentModal)) === 'LOG_MEDICATION_GROUP_MODAL'
  if (medications.length === 0 || isAnotherOpen) return
  yield* put(setLogMedicationGroup({ medications }))
  yield* put(setTakenMedicationGroupTime({ takeTime: toInstant(payload.date) }))
  yield* put(setCurrentModal('LOG_MEDICATION_GROUP_MODAL'))
}

/** After "Un-skip" the modal takes a new log at once, which must not overtake the old one's removal. */
export function* loggingSaga(): Steps {
  const beingUnlogged = new Set<string>()

  yield* onEvery(logMedicationRequest.succeeded, onLogged)
  yield* onEvery(logMedicationRequest.failed, onLogFailed)
  yield* onEvery(logMedicationBulkRequest.failed, onGroupLogFailed)

  yield* onEvery(unlogMedicationRequest, function* ({ payload: { medicationEventId } }) {
    beingUnlogged.add(medicationEventId)
    yield* endOfUnlog(medicationEventId)
    beingUnlogged.delete(medicationEventId)
  })

  yield* onEvery(logDose, function* ({ payload }) {
    const id = payload.medicationEventId
    if (beingUnlogged.has(id) && (yield* endOfUnlog(id)) === 'signedOut') return
    yield* put(logMedicationRequest(payload))
  })
}
