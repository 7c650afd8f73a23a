import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { endOfRun } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'
import { logMedicationRequest, unlogMedicationRequest } from '../events/requests'
import { getLogMedication } from '../events/selectors'
import { logDose } from './actions'
import { isOfConcern } from './skip/skipMedicationId'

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
  if (logType !== 'SKIPPED' || status === 409 || status === 404) return
  const isStillThere = (yield* select(getLogMedication)).medicationEventId === medicationEventId
  if (isStillThere) yield* put(setCurrentModal('LOG_MEDICATION_MODAL'))
}

/** After "Un-skip" the modal takes a new log at once, which must not overtake the old one's removal. */
export function* loggingSaga(): Steps {
  const beingUnlogged = new Set<string>()

  yield* onEvery(logMedicationRequest.succeeded, onLogged)
  yield* onEvery(logMedicationRequest.failed, onLogFailed)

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
