import { createAction, isAction } from '@reduxjs/toolkit'

import { put, takeFirst } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { createErrorAction } from '../errors/actions'
import { GENERAL_INPUT_ERROR_MESSAGE } from '../errors/messages'
import { runEndedBy } from './runs'
import { steeringOf } from './steering'
import type { HttpResponse, RequestAction } from './types'

/** A change of what another phone may have changed too. */
export type Change = {
  /** Brings what is to be changed, as it is now. */
  fetch: RequestAction
  /** The request that saves the newest answer with the change in it, unless that breaks a rule. */
  save: (newest: never) => RequestAction | undefined
}

/** What the user has confirmed is saved wherever they are by then: no screen has to stay open for it. */
export const changeConfirmed = createAction<Change & { onEnd?: () => void }>('CHANGE_CONFIRMED')

type End = RequestAction & { response?: HttpResponse }

/** Sends a request, and waits for the end of this very run: others like it may end before. */
function* endOf(request: RequestAction): Steps<End> {
  const onEnd = () => {}
  yield* put({ ...request, payload: { ...Object(request.payload), onEnd } })
  return yield* takeFirst({
    match: (action): action is End =>
      isAction(action) && steeringOf(runEndedBy(action)).onEnd === onEnd,
  })
}

const isSuccess = ({ type }: RequestAction) => type.endsWith('_SUCCESS')

/** Tells whether it is saved. The user hears of a failure wherever they are. */
export function* saveOnNewest({ fetch, save }: Change): Steps<boolean> {
  const newest = yield* endOf(fetch)
  if (!isSuccess(newest)) return false
  const request = save(newest.response?.data as never)
  if (request) return isSuccess(yield* endOf(request))
  yield* put(createErrorAction(GENERAL_INPUT_ERROR_MESSAGE))
  return false
}
