import { onEvery, onLeading } from '@/core/effects/listeners'
import { select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { crashReporting } from '@/platform/crashReporting'
import { moveStoredTokens, setTokensToKeyChain } from '../tokens/effects'
import { TEMPORARY__processTokens } from './actions'
import { getUserAccessTokenRequest } from './requests'
import { getUserEmail } from './selectors'

type TokensRefreshed = ActionOf<typeof getUserAccessTokenRequest.succeeded>

function* onGetUserTokenSuccess({ response }: TokensRefreshed): Steps {
  yield* setTokensToKeyChain(yield* select(getUserEmail), response.data)
}

function* onProcessTokens({ payload }: ActionOf<typeof TEMPORARY__processTokens>): Steps {
  try {
    yield* moveStoredTokens()
  } catch (error) {
    const tags = { method: 'TEMPORARY__onProcessTokens' }
    crashReporting.captureException(error, { level: 'warning', tags })
  } finally {
    payload.onComplete()
  }
}

export function* userSaga(): Steps {
  yield* onEvery(getUserAccessTokenRequest.succeeded, onGetUserTokenSuccess)

  yield* onLeading(TEMPORARY__processTokens, onProcessTokens)
}
