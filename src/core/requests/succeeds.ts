import { takeFirst } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { logUserOut } from '../signIn/actions'
import { endOfRun } from './runs'
import type { Definition } from './runs'

/** Waits for the end of a request that is under way. A sign-out ends the wait. */
export function* succeeds(request: Definition): Steps<boolean> {
  const { type } = yield* takeFirst(endOfRun(request), logUserOut)
  return type === request.succeeded.type
}
