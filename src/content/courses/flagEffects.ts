import { getUserDetailsRequest, setUserFlagsRequest } from '@/accounts/user/requests'
import { put, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { endOfRun } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'

type Awaitable = typeof setUserFlagsRequest | typeof getUserDetailsRequest

function* succeeds(request: Awaitable): Steps<boolean> {
  return request.succeeded.match(yield* takeFirst(endOfRun(request), logUserOut))
}

/** Posts the user's flags, and waits for the reading of the user's details that follows. */
export function* writeFlags(
  change: Parameters<typeof setUserFlagsRequest>[0],
): Steps<{ isSaved: boolean; isReadBack: boolean }> {
  yield* put(setUserFlagsRequest({ ...change, shouldNavigate: false }))
  const isSaved = yield* succeeds(setUserFlagsRequest)
  return { isSaved, isReadBack: isSaved && (yield* succeeds(getUserDetailsRequest)) }
}
