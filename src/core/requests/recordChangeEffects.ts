import { createAction } from '@reduxjs/toolkit'

import { onEvery } from '../effects/listeners'
import { put } from '../effects/steps'
import type { ActionOf, Steps } from '../effects/steps'
import { createTurns } from '../effects/turns'
import { createErrorAction } from '../errors/actions'
import { GENERAL_INPUT_ERROR_MESSAGE } from '../errors/messages'
import { whileSignedIn } from '../signIn/whileSignedIn'
import { sendAndWait } from './sendAndWait'
import { IN_BACKGROUND } from './steering'
import type { RequestAction } from './types'

/** A change of a record that another phone may have changed too. */
export type RecordChange<Saved = unknown> = {
  /** Fetches the record as it is now, or a list that it is in. */
  fetch: RequestAction
  /** The request that saves the change on what was fetched, or undefined if that would break a rule. */
  save: (newest: never) => RequestAction<Saved> | undefined
}

/** Sent once the user has confirmed a change: it is saved although its screen has closed. */
export const changeConfirmed = createAction<RecordChange & { onEnd?: () => void }>(
  'CHANGE_CONFIRMED',
)

function* fetchAndSave<Saved>({ fetch, save }: RecordChange<Saved>): Steps<Saved | undefined> {
  const newest = yield* sendAndWait(fetch)
  if (!newest) return undefined
  const request = save(newest as never)
  if (!request) {
    yield* put(createErrorAction(GENERAL_INPUT_ERROR_MESSAGE))
    return undefined
  }
  const saved = yield* sendAndWait(request)
  // The change may have been stored. An open form has to know: when the user sets the old value
  // back, it would otherwise see nothing to save.
  if (!saved) yield* put({ ...fetch, payload: { ...Object(fetch.payload), ...IN_BACKGROUND } })
  return saved
}

/** Gives the answer to the save, or undefined after a failure, of which the user is told. */
export const saveOnNewest = <Saved>(change: RecordChange<Saved>) =>
  whileSignedIn(fetchAndSave(change))

/** For changes that may follow each other quickly: each is made on what the one before it has left. */
export function createChangesInTurn() {
  const inTurn = createTurns()
  return <Saved>(change: RecordChange<Saved>) => whileSignedIn(inTurn(fetchAndSave(change)))
}

export function* recordChangeSaga(): Steps {
  const saveInTurn = createChangesInTurn()
  yield* onEvery(changeConfirmed, function* ({ payload }: ActionOf<typeof changeConfirmed>): Steps {
    try {
      yield* saveInTurn(payload)
    } finally {
      payload.onEnd?.()
    }
  })
}
