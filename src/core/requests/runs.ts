import { isAction } from '@reduxjs/toolkit'
import type { Action } from 'redux'

import { requestEndedWithoutAnswer } from './actions'
import type { RequestAction } from './types'

type Definition = { type: string; succeeded: { type: string }; failed: { type: string } }

export const isStartOf =
  (requests: readonly Definition[]) =>
  ({ type }: Action): boolean =>
    requests.some((request) => request.type === type)

/** Whether an action ends the run of one of the requests, with an answer or without. */
export const isEndOf =
  (requests: readonly Definition[]) =>
  (action: Action): boolean =>
    requests.some(
      ({ type, succeeded, failed }) =>
        action.type === succeeded.type ||
        action.type === failed.type ||
        (requestEndedWithoutAnswer.match(action) && action.payload.type === type),
    )

/** The end of one run among several of a request, which is known by its payload. */
export const endOfRun = (request: Definition, isItsPayload: (payload: object) => boolean) => ({
  match(action: unknown): action is RequestAction {
    if (!isAction(action) || !isEndOf([request])(action)) return false
    const { payload }: RequestAction = requestEndedWithoutAnswer.match(action)
      ? action.payload
      : action
    return isItsPayload(Object(payload))
  },
})
