import { race } from 'redux-saga/effects'

import { onEvery } from '../effects/listeners'
import { takeFirst } from '../effects/steps'
import type { ActionOf, Steps } from '../effects/steps'
import { createTurns } from '../effects/turns'
import { logUserOut } from '../signIn/actions'
import { changeConfirmed, saveOnNewest } from './saveOnNewest'
import type { Change } from './saveOnNewest'

/** A second change of a record is made of what the first one has left. None outlives the sign-in. */
export function createChanges() {
  const inTurn = createTurns()
  return function* saveInTurn<Answer>(change: Change): Steps<Answer | undefined> {
    const { answer }: { answer?: Answer } = yield race({
      answer: inTurn(saveOnNewest<Answer>(change)),
      hasLeft: takeFirst(logUserOut),
    })
    return answer
  }
}

export function* changeSaga(): Steps {
  const saveInTurn = createChanges()
  yield* onEvery(changeConfirmed, function* ({ payload }: ActionOf<typeof changeConfirmed>): Steps {
    try {
      yield* saveInTurn(payload)
    } finally {
      payload.onEnd?.()
    }
  })
}
