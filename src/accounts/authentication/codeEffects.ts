import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { getPendingProgramRequest } from '@/programmes/requests'
import { resetMyCare } from '@/schedule/actions'
import { setIsFirstRun } from '../onboarding/actions'
import { setTokensToKeyChain } from '../tokens/effects'
import { setAuthenticated, setMixpanelIdentified, setUserPhoneNumber } from '../user/actions'
import { identifyToAnalytics } from '../user/identity'
import { getUserDetailsRequest } from '../user/requests'
import { getIsAuthenticated, getUserEmail, getUserId, getUserRole } from '../user/selectors'
import { setHasAlreadyVerifiedViaOtp } from './actions'
import * as requests from './codeRequests'
import type { Tokens } from './types'

type CodeSent = { payload: { resend?: boolean; email?: string; phoneNumber?: string | false } }
type CodeVerified = { response: { data: Tokens } }

const onCodeSent = (isSignUpFlow: boolean) =>
  function* openCodeScreen({ payload }: CodeSent): Steps {
    if (payload.resend) return
    if (payload.phoneNumber) yield* put(setUserPhoneNumber(payload.phoneNumber))
    const params = { OTPViaEmail: !!payload.email, isSignUpFlow }
    globalNavigate(Route.OTPVerifyCode, params)
  }

const onCodeVerified = (isSignUpFlow: boolean) =>
  function* reachAccount({ response }: CodeVerified): Steps {
    yield* put(setHasAlreadyVerifiedViaOtp())
    yield* setTokensToKeyChain(yield* select(getUserEmail), response.data)
    yield* put(requests.reachAccountRequest({ isSignUpFlow }))
  }

function* openSession(): Steps {
  yield* put(resetMyCare())
  yield* put(setAuthenticated())
  yield* put(setIsFirstRun(false))
}

const AFTER_CODE = { isFreshStart: true, isAfterAuthenticationFlow: true }

function* finishSignUp(): Steps {
  // A new user chose a role before there was an account to keep it.
  const chosenRole = yield* select(getUserRole)
  yield* openSession()
  yield* put(getUserDetailsRequest({ ...AFTER_CODE, chosenRole }))
}

function* finishSignIn(): Steps {
  MixpanelTracker.reset()
  identifyToAnalytics(yield* select(getUserId))
  yield* openSession()
  yield* put(setMixpanelIdentified())
  yield* trackEvent('signedInSuccessfully')
  if (yield* sendAndWait(getUserDetailsRequest(AFTER_CODE)))
    yield* put(getPendingProgramRequest(IN_BACKGROUND))
}

/** Only a verified code opens the session, and only once. */
function* onAccountReached({
  payload,
}: ActionOf<typeof requests.reachAccountRequest.succeeded>): Steps {
  if (yield* select(getIsAuthenticated)) return
  yield* payload.isSignUpFlow ? finishSignUp() : finishSignIn()
}

export function* codeSaga(): Steps {
  yield* onEvery(
    [
      requests.sendOtpCodeOnSignupRequest.succeeded,
      requests.sendOtpCodeViaEmailOnSignupRequest.succeeded,
    ],
    onCodeSent(true),
  )
  yield* onEvery(
    [
      requests.sendOtpCodeOnSignInRequest.succeeded,
      requests.sendOtpCodeViaEmailOnSignInRequest.succeeded,
    ],
    onCodeSent(false),
  )
  yield* onEvery(
    [
      requests.verifyOtpCodeOnSignupRequest.succeeded,
      requests.verifyOtpCodeViaEmailOnSignupRequest.succeeded,
    ],
    onCodeVerified(true),
  )
  yield* onEvery(
    [
      requests.verifyOtpCodeOnSignInRequest.succeeded,
      requests.verifyOtpCodeViaEmailOnSignInRequest.succeeded,
    ],
    onCodeVerified(false),
  )
  yield* onEvery(requests.reachAccountRequest.succeeded, onAccountReached)
}
