import { logUserOut } from '@/accounts/authentication/actions'
import { onEvery } from '@/core/effects/listeners'
import { put, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { requestEndedWithoutAnswer } from '@/core/requests/actions'
import { logMedicationRequest, unlogMedicationRequest } from '../events/requests'
import { logDose } from './actions'

const endings = [
  unlogMedicationRequest.succeeded,
  unlogMedicationRequest.failed,
  requestEndedWithoutAnswer,
] as const

function unloggedIdOf(ending: ActionOf<(typeof endings)[number]>) {
  if (!requestEndedWithoutAnswer.match(ending)) return ending.payload.medicationEventId
  const request = ending.payload
  return unlogMedicationRequest.match(request) ? request.payload.medicationEventId : undefined
}

function* endOfUnlog(medicationEventId: string): Steps<'ended' | 'signedOut'> {
  while (true) {
    const action = yield* takeFirst(...endings, logUserOut)
    if (logUserOut.match(action)) return 'signedOut'
    if (unloggedIdOf(action) === medicationEventId) return 'ended'
  }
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
