import { onEvery, onLeading } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import type { PlainRoute } from '@/core/navigation/types'
import { endOfRun } from '@/core/requests/runs'
import { crashReporting } from '@/platform/crashReporting'
import { openBehindCheck } from '../personalDetailsSecurity/effects'
import { moveStoredTokens, setTokensToKeyChain } from '../tokens/effects'
import { TEMPORARY__processTokens } from './actions'
import {
  getUserAccessTokenRequest,
  getUserDetailsRequest,
  setUserFlagsRequest,
  setUserTemperatureUnitRequest,
  setUserWeightUnitRequest,
} from './requests'
import { getUserEmail } from './selectors'

type TokensRefreshed = ReturnType<typeof getUserAccessTokenRequest.succeeded>
type FlagsSet = ReturnType<typeof setUserFlagsRequest.succeeded>

const unitRequests = [setUserTemperatureUnitRequest, setUserWeightUnitRequest]

function* onGetUserTokenSuccess({ payload, response }: TokensRefreshed): Steps {
  yield* setTokensToKeyChain(yield* select(getUserEmail), response.data)
  const { nextScreen } = payload as { nextScreen?: PlainRoute }
  if (nextScreen) openBehindCheck(nextScreen)
}

function* onSetUserFlagsSuccess({ payload }: FlagsSet): Steps {
  const { flags, shouldNavigate = true, ...options } = payload
  yield* put(getUserDetailsRequest({ ...options, shouldNavigate }))
}

/** Whoever chose a unit hears of the end of the wait, even where no answer came. */
const reportEndsOf = (request: (typeof unitRequests)[number]) =>
  onEvery(request, function* ({ payload }) {
    yield* takeFirst(endOfRun(request, (sent) => 'id' in sent && sent.id === payload.id))
    payload.onEnd?.()
  })

function* onProcessTokens({ payload }: ReturnType<typeof TEMPORARY__processTokens>): Steps {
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
  yield* onEvery(setUserFlagsRequest.succeeded, onSetUserFlagsSuccess)
  for (const request of unitRequests) yield* reportEndsOf(request)
  yield* onLeading(TEMPORARY__processTokens, onProcessTokens)
}
