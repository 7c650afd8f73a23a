import { put } from '../../core/effects/steps'
import type { Steps } from '../../core/effects/steps'
import type { Tokens } from '../authentication/types'
import { userTokenWasSet } from '../user/actions'
import { setAccessToken, setRefreshToken } from './tokenStorage'

/** Stores the tokens of an answer, then lets the requests go on that wait for them. */
export function* setTokensToKeyChain(email: string, { accessToken, refreshToken }: Tokens): Steps {
  if (accessToken) yield* setAccessToken(email, accessToken)
  if (refreshToken) yield* setRefreshToken(email, refreshToken)
  yield* put(userTokenWasSet())
}
