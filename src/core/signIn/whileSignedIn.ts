import { race } from 'redux-saga/effects'

import { takeFirst } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { logUserOut } from './actions'

/** Cuts steps short at a sign-out, so that nothing of one user reaches the next. */
export function* whileSignedIn<Result>(steps: Steps<Result>): Steps<Result | undefined> {
  const { result }: { result?: Result } = yield race({
    result: steps,
    hasLeft: takeFirst(logUserOut),
  })
  return result
}
