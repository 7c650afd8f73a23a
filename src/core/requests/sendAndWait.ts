import { isAction } from '@reduxjs/toolkit'

import { put, takeFirst } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { runEndedBy } from './runs'
import { steeringOf } from './steering'
import type { HttpResponse, RequestAction } from './types'

type End = RequestAction & { response?: HttpResponse }

/** Sends a request, and waits for the answer to this very run: others like it may end before. */
export function* sendAndWait(request: RequestAction): Steps<unknown> {
  const onEnd = () => {}
  yield* put({ ...request, payload: { ...Object(request.payload), onEnd } })
  const end = yield* takeFirst({
    match: (action): action is End =>
      isAction(action) && steeringOf(runEndedBy(action)).onEnd === onEnd,
  })
  return end.type.endsWith('_SUCCESS') ? end.response?.data : undefined
}
