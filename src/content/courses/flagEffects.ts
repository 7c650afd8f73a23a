import type { Action } from 'redux'
import { take } from 'redux-saga/effects'

import { logUserOut } from '@/accounts/authentication/actions'
import { getUserDetailsRequest, setUserFlagsRequest } from '@/accounts/user/requests'
import { put } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { isEndOf } from '@/core/requests/runs'

type Awaitable = typeof setUserFlagsRequest | typeof getUserDetailsRequest

function* succeeds(request: Awaitable): Steps<boolean> {
  const end: Action = yield take(
    (action: Action) => isEndOf([request])(action) || logUserOut.match(action),
  )
  return request.succeeded.match(end)
}

/** Posts the user's flags, and waits for the reading of the user's details that follows. */
export function* writeFlags(
  change: Parameters<typeof setUserFlagsRequest>[0],
): Steps<{ isSaved: boolean; isReadBack: boolean }> {
  yield* put(setUserFlagsRequest({ ...change, shouldNavigate: false }))
  const isSaved = yield* succeeds(setUserFlagsRequest)
  return { isSaved, isReadBack: isSaved && (yield* succeeds(getUserDetailsRequest)) }
}
