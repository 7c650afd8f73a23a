import type { Action } from 'redux'
import { takeEvery, takeLeading } from 'redux-saga/effects'

import { crashReporting } from '@/platform/crashReporting'
import { isOneOf } from './steps'
import type { ActionKind, ActionOf, Steps } from './steps'
import { createTurns } from './turns'

type Kinds<Kind extends ActionKind> = Kind | readonly Kind[]
type Handler<Kind extends ActionKind> = (action: ActionOf<Kind>) => Steps

/** An exception ends its own handler only: it is reported, and the listener goes on. */
function guarded<Received extends Action>(handler: (action: Received) => Steps) {
  return function* handleSafely(action: Received): Steps {
    try {
      yield* handler(action)
    } catch (error) {
      crashReporting.captureException(error, { level: 'error', tags: { action: action.type } })
    }
  }
}

const anyOf = <Kind extends ActionKind>(kinds: Kinds<Kind>) => isOneOf([kinds].flat())

/** Handles every such action, several at a time when they come quickly. */
export function* onEvery<Kind extends ActionKind>(
  kinds: Kinds<Kind>,
  handler: Handler<Kind>,
): Steps {
  yield takeEvery(anyOf(kinds), guarded(handler))
}

/** Handles one such action at a time and drops those that come meanwhile. */
export function* onLeading<Kind extends ActionKind>(
  kinds: Kinds<Kind>,
  handler: Handler<Kind>,
): Steps {
  yield takeLeading(anyOf(kinds), guarded(handler))
}

/** Handles every such action, each when the one before it is done. */
export function* onEachInTurn<Kind extends ActionKind>(
  kinds: Kinds<Kind>,
  handler: Handler<Kind>,
): Steps {
  const inTurn = createTurns()
  yield* onEvery(kinds, (action) => inTurn(handler(action)))
}
