import { onEvery } from '../effects/listeners'
import type { ActionOf, Steps } from '../effects/steps'
import { createTurns } from '../effects/turns'
import { whileSignedIn } from '../signIn/whileSignedIn'
import { changeConfirmed, saveOnNewest } from './saveOnNewest'
import type { Change } from './saveOnNewest'

/** A second change of a record is made of what the first one has left. None outlives the sign-in. */
export function createChanges() {
  const inTurn = createTurns()
  return <Answer>(change: Change) => whileSignedIn(inTurn(saveOnNewest<Answer>(change)))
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
