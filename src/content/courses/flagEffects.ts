import {
  getUserDetailsRequest,
  getUserProjectsRequest,
  setUserFlagsRequest,
} from '@/accounts/user/requests'
import type { CurrentUserRecord, UserFlag } from '@/accounts/user/types'
import type { Steps } from '@/core/effects/steps'
import { saveOnNewest } from '@/core/requests/saveOnNewest'
import { succeeds } from '@/core/requests/succeeds'

type Manner = Omit<Parameters<typeof setUserFlagsRequest>[0], 'flags'>

/** Changes the flags as the account has them now, and waits until the account is read back. */
export function* changeFlags(
  change: (flags: UserFlag[]) => UserFlag[],
  manner: Manner,
): Steps<{ isSaved: boolean; isReadBack: boolean }> {
  const answer = yield* saveOnNewest({
    fetch: getUserProjectsRequest(),
    save: ({ flags = [] }: CurrentUserRecord) =>
      setUserFlagsRequest({ ...manner, flags: change(flags) }),
  })
  const isSaved = answer !== undefined
  return { isSaved, isReadBack: isSaved && (yield* succeeds(getUserDetailsRequest)) }
}
