import type { Action } from 'redux'

import { requestEndedWithoutAnswer } from './actions'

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
