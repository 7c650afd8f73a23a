import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { signupRequest } from '../signUp/requests'
import { isSameAddress } from '../user/keptEmail'
import { getIsAuthenticated, getUserEmail, getUserId } from '../user/selectors'
import { setLastUser } from './actions'
import { signinRequest } from './requests'
import { getLastUser } from './selectors'
import type { PhoneUser } from './types'

// An address can change, so it decides only where an id is missing.
const isSameUser = (one: PhoneUser, other: PhoneUser) =>
  one.id !== null && other.id !== null
    ? String(one.id) === String(other.id)
    : isSameAddress(one.email, other.email)

function* noteUser(): Steps {
  const last = yield* select(getLastUser)
  const user = { id: yield* select(getUserId), email: yield* select(getUserEmail) }
  if (last && !isSameUser(last, user)) yield* put(anotherUserSignedIn())
  yield* put(setLastUser(user))
}

/** A session may be older than the phone's memory of its last user. */
function* noteStoredSession(): Steps {
  if (!(yield* select(getIsAuthenticated))) return
  // Its tokens are found by the address, and no password fits an empty one.
  if (!(yield* select(getUserEmail))) return yield* put(logUserOut())
  yield* noteUser()
}

export function* lastUserSaga(): Steps {
  yield* onEvery([signinRequest.succeeded, signupRequest.succeeded], noteUser)
  yield* onEvery(stateRestored, noteStoredSession)
}
