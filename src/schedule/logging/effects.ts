import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { getCurrentModal } from '@/core/modals/selectors'
import { endOfLatestRun, endOfRun } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'
import { toInstant } from '@/core/time/instants'
import { setLogMedicationGroup, setTakenMedicationGroupTime } from '../events/actions'
import { getDoseGroupInModal } from '../events/openModals'
import {
  getScheduleEventsRequest,
  logMedicationBulkRequest,
  logMedicationRequest,
  unlogMedicationRequest,
} from '../events/requests'
import { getEventsBeingLogged, getLogMedication, getLogMedicationGroup } from '../events/selectors'
import { logDose } from './actions'
import { isOfConcern } from './skip/skipMedicationId'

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

/**
 * A group is refused as a whole when another phone has logged one of its doses. Its modal, which leaves
 * that out, asks for the others again, with the time that was given.
 */
function* onGroupLogFailed({
  payload,
  status,
}: ActionOf<typeof logMedicationBulkRequest.failed>): Steps {
  if (!isOutdated(status)) return
  const news = yield* takeFirst(endOfLatestRun(getScheduleEventsRequest), logUserOut)
  const isOpenAgain = (yield* select(getCurrentModal)) === 'LOG_MEDICATION_GROUP_MODAL'
  if (!getScheduleEventsRequest.succeeded.match(news) || isOpenAgain) return
  const sentIds = payload.medicationEvents.map((dose) => dose.medicationEventId)
  const idsInFlight = yield* select(getEventsBeingLogged)
  const { medications } = yield* select(getLogMedicationGroup)
  const sent = medications.filter(
    ({ medicationEventId: id }) => sentIds.includes(id) && !idsInFlight.includes(id),
  )
  yield* put(setLogMedicationGroup({ medications: sent }))
  yield* put(setTakenMedicationGroupTime({ takeTime: toInstant(payload.date) }))
  if (yield* select(getDoseGroupInModal)) yield* put(setCurrentModal('LOG_MEDICATION_GROUP_MODAL'))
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
