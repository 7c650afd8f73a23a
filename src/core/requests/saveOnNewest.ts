import { createAction } from '@reduxjs/toolkit'

import { put } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { createErrorAction } from '../errors/actions'
import { GENERAL_INPUT_ERROR_MESSAGE } from '../errors/messages'
import { sendAndWait } from './sendAndWait'
import { IN_BACKGROUND } from './steering'
import type { RequestAction } from './types'

/** A change of what another phone may have changed too. */
export type Change = {
  /** Brings what is to be changed, as it is now. */
  fetch: RequestAction
  /** The request that saves the newest answer with the change in it, unless that breaks a rule. */
  save: (newest: never) => RequestAction | undefined
}

/** What the user has confirmed is saved wherever they are by then: no screen has to stay open for it. */
export const changeConfirmed = createAction<Change & { onEnd?: () => void }>('CHANGE_CONFIRMED')

/** The answer to the save, if it is saved. The user hears of a failure wherever they are. */
export function* saveOnNewest<Answer>({ fetch, save }: Change): Steps<Answer | undefined> {
  const newest = yield* sendAndWait(fetch)
  if (!newest) return undefined
  const request = save(newest as never)
  if (!request) {
    yield* put(createErrorAction(GENERAL_INPUT_ERROR_MESSAGE))
    return undefined
  }
  const saved = yield* sendAndWait(request)
  // It may be stored all the same: a form that is still open would take a value set back for untouched.
  if (!saved) yield* put({ ...fetch, payload: { ...Object(fetch.payload), ...IN_BACKGROUND } })
  return saved as Answer | undefined
}
