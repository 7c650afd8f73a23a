import { getUserDetailsRequest, setUserFlagsRequest } from '@/accounts/user/requests'
import { put } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { succeeds } from '@/core/requests/succeeds'

/** Posts the user's flags, and waits for the reading of the user's details that follows. */
export function* writeFlags(
  change: Parameters<typeof setUserFlagsRequest>[0],
): Steps<{ isSaved: boolean; isReadBack: boolean }> {
  yield* put(setUserFlagsRequest({ ...change, shouldNavigate: false }))
  const isSaved = yield* succeeds(setUserFlagsRequest)
  return { isSaved, isReadBack: isSaved && (yield* succeeds(getUserDetailsRequest)) }
}
