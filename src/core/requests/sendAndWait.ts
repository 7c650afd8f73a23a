import { isAction } from '@reduxjs/toolkit'

import { put, takeFirst } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { logUserOut } from '../signIn/actions'
import { runEndedBy } from './runs'
import { steeringOf } from './steering'
import type { HttpResponse, RequestAction, Steering } from './types'

type End<Body> = RequestAction & { response?: HttpResponse<Body> }

/**
 * Sends a request, and waits for the answer to this very run: others like it may end before. There is
 * none after a failure, nor once the user has signed out.
 */
export function* sendAndWait<Body>(request: RequestAction<Body>): Steps<Body | undefined> {
  const steering = steeringOf(request)
  const onEnd: Steering['onEnd'] = (hasSucceeded) => steering.onEnd?.(hasSucceeded)
  yield* put({ ...request, payload: { ...Object(request.payload), onEnd } })
  const endOfThisRun = {
    match: (action: unknown): action is End<Body> =>
      isAction(action) && steeringOf(runEndedBy(action)).onEnd === onEnd,
  }
  const end = yield* takeFirst(endOfThisRun, logUserOut)
  return endOfThisRun.match(end) && end.type.endsWith('_SUCCESS') ? end.response?.data : undefined
}
