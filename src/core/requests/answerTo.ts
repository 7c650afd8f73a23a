import type { Action } from 'redux'

import { takeFirst } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { endOfRun } from './runs'
import type { Definition } from './runs'
import type { HttpResponse, RequestAction } from './types'

type Request<Payload, Body> = Definition & {
  (payload: Payload): RequestAction & { payload: Payload }
  succeeded: { match: (action: unknown) => action is Action & { response: HttpResponse<Body> } }
}

/** Waits for the answer to a run, which is known by fields of its payload. A failed run has none. */
export function* answerTo<Payload, Body>(
  request: Request<Payload, Body>,
  fields?: Partial<Payload>,
): Steps<Body | undefined> {
  const end = yield* takeFirst(endOfRun(request, fields))
  return request.succeeded.match(end) ? end.response.data : undefined
}
