import {
  getUserDetailsRequest,
  getUserProjectsRequest,
  setUserFlagsRequest,
} from '@/accounts/user/requests'
import type { CurrentUserRecord, UserFlag } from '@/accounts/user/types'
import type { Steps } from '@/core/effects/steps'
import { saveOnNewest } from '@/core/requests/recordChangeEffects'
import { sendAndWait } from '@/core/requests/sendAndWait'
import type { Steering } from '@/core/requests/types'

type Manner = Steering & { updatePreviews?: boolean }

/** Changes the flags as the account has them now, and waits until the account is read back. */
export function* changeFlags(
  change: (flags: UserFlag[]) => UserFlag[],
  { updatePreviews, ...steering }: Manner,
): Steps<{ isSaved: boolean; isReadBack: boolean }> {
  const isSaved = !!(yield* saveOnNewest({
    fetch: getUserProjectsRequest(),
    save: ({ flags = [] }: CurrentUserRecord) =>
      setUserFlagsRequest({ ...steering, flags: change(flags) }),
  }))
  if (!isSaved) return { isSaved, isReadBack: false }
  const reading = getUserDetailsRequest({ ...steering, updatePreviews, shouldNavigate: false })
  return { isSaved, isReadBack: !!(yield* sendAndWait(reading)) }
}
