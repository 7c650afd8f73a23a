import type { Action } from 'redux'

import { endOfRun } from './runs'
import type { Definition } from './runs'

/** Tells the answers to requests of one kind apart, even where they asked for the same. */
export type Numbered = { requestNumber?: number }

let requestsMade = 0

/** A request whose every run bears a new number, which comes back in its answer's payload. */
export function numbered<Request extends (payload: never) => Action & { payload: Numbered }>(
  request: Request,
): Request {
  const withNumber = (payload: never) => {
    const action = request(payload)
    return { ...action, payload: { ...action.payload, requestNumber: ++requestsMade } }
  }
  return Object.assign(withNumber, request)
}

/** What a slice notes when it asks: an answer to any earlier run may be older than a change. */
export type Awaiting = { latestRequest?: number }

export const isLatest = ({ requestNumber }: Numbered, { latestRequest }: Awaiting) =>
  requestNumber === latestRequest

/** Whether an action ends the run that a slice waits for, with an answer or without. */
export const endsLatest = (
  request: Definition & ((payload: never) => { payload: Numbered }),
  action: Action,
  { latestRequest }: Awaiting,
) => endOfRun(request, { requestNumber: latestRequest }).match(action)
