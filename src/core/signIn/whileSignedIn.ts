import { race } from 'redux-saga/effects'

import { takeFirst } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { logUserOut } from './actions'

/** Cuts steps short at a sign-out, so that nothing of one user reaches the next. */
export function* whileSignedIn<Result>(steps: Steps<Result>): Steps<Result | undefined> {
  // The sign-out stands first: steps that wait for it too would hear of it before they are cut short.
  const { result }: { result?: Result } = yield race({
    hasLeft: takeFirst(logUserOut),
    result: steps,
  })
  return result
}
