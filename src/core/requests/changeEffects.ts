import { race } from 'redux-saga/effects'

import { onEvery } from '../effects/listeners'
import { takeFirst } from '../effects/steps'
import type { ActionOf, Steps } from '../effects/steps'
import { createTurns } from '../effects/turns'
import { logUserOut } from '../signIn/actions'
import { changeConfirmed, saveOnNewest } from './saveOnNewest'

/** A second change of a record is made of what the first one has left. */
export function* changeSaga(): Steps {
  const inTurn = createTurns()
  yield* onEvery(changeConfirmed, function* ({ payload }: ActionOf<typeof changeConfirmed>): Steps {
    try {
      yield race([inTurn(saveOnNewest(payload)), takeFirst(logUserOut)])
    } finally {
      payload.onEnd?.()
    }
  })
}
