import { onEvery } from '@/core/effects/listeners'
import { put, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { endOfRun } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'
import { logMedicationRequest, unlogMedicationRequest } from '../events/requests'
import { logDose } from './actions'

function* endOfUnlog(id: string): Steps<'ended' | 'signedOut'> {
  const ending = yield* takeFirst(
    endOfRun(unlogMedicationRequest, { medicationEventId: id }),
    logUserOut,
  )
  return logUserOut.match(ending) ? 'signedOut' : 'ended'
}

/** After "Un-skip" the modal takes a new log at once, which must not overtake the old one's removal. */
export function* loggingSaga(): Steps {
  const beingUnlogged = new Set<string>()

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
