import { isAction } from '@reduxjs/toolkit'
import type { Action } from 'redux'

import { requestEndedWithoutAnswer } from './actions'
import type { RequestAction } from './types'

export type Definition = { type: string; succeeded: { type: string }; failed: { type: string } }

export const isStartOf =
  (requests: readonly Definition[]) =>
  ({ type }: Action): boolean =>
    requests.some((request) => request.type === type)

/** Whether an action ends a run of one of the requests, by a success, a failure or neither. */
export const isEndOf =
  (requests: readonly Definition[]) =>
  (action: Action): boolean =>
    requests.some(
      ({ type, succeeded, failed }) =>
        action.type === succeeded.type ||
        action.type === failed.type ||
        (requestEndedWithoutAnswer.match(action) && action.payload.type === type),
    )

/** An action with the payload of the request whose run has ended. */
export const runEndedBy = (action: RequestAction) =>
  requestEndedWithoutAnswer.match(action) ? action.payload : action

/** Whether a later run of the same request had begun by the end of this one. */
export const isOvertaken = (action: RequestAction): boolean =>
  !!Object(runEndedBy(action).payload).isOvertaken

type PayloadOf<Request> = Request extends (payload: never) => { payload: infer Sent } ? Sent : never

/** The end of a request that somebody else has sent; fields of its payload tell which one. */
export const endOfRun = <Request extends Definition>(
  request: Request,
  fields?: Partial<PayloadOf<Request>>,
) => ({
  match(action: unknown): action is RequestAction {
    if (!isAction(action) || !isEndOf([request])(action)) return false
    const payload = Object(runEndedBy(action).payload)
    return Object.entries(fields ?? {}).every(([name, value]) => payload[name] === value)
  },
})

/** The end of a run after which no later one of its kind is still under way. */
export const endOfLatestRun = (request: Definition) => ({
  match: (action: unknown): action is RequestAction =>
    endOfRun(request).match(action) && !isOvertaken(action),
})
