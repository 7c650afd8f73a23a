import type { Action } from 'redux'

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

/** Knows a run by its number, for `endOfRun`. */
export const hasNumber = (requestNumber?: number) => (payload: object) =>
  'requestNumber' in payload && payload.requestNumber === requestNumber
