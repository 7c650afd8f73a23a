import { onEvery } from '../../core/effects/listeners'
import { put, select } from '../../core/effects/steps'
import type { Steps } from '../../core/effects/steps'
import { trackMixpanelEvent } from '../../core/analytics/actions'
import { switchOffLoadingManually, switchOnLoadingManually } from '../../core/loading/actions'
import { globalNavigate } from '../../core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '../../core/navigation/routes'
import { crashReporting } from '../../platform/crashReporting'
import { MixpanelTracker } from '../../platform/eventAnalytics'
import { posthog } from '../../platform/productAnalytics'
import { setIsFirstRun } from '../onboarding/actions'
import { setTokensToKeyChain } from '../tokens/effects'
import {
  setAuthenticated,
  setMixpanelIdentified,
  setPhoneNumberVerified,
  setUserPhoneNumber,
} from '../user/actions'
import { getUserDetailsRequest, getUserProjectsRequest } from '../user/requests'
import { getIsAuthenticated, getUserEmail, getUserId } from '../user/selectors'
import { setHasAlreadyVerifiedViaOtp, setResetPasswordData } from './actions'
import { nextSignInStep } from './nextSignInStep'
import type { SignInStep } from './nextSignInStep'
import {
  sendOtpCodeOnSignInRequest,
  sendOtpCodeViaEmailOnSignInRequest,
  signinRequest,
  verifyOtpCodeOnSignInRequest,
  verifyOtpCodeViaEmailOnSignInRequest,
} from './requests'
import { getHasAlreadyVerifiedViaOtp } from './selectors'
import type { SignInResponse, Tokens } from './types'

type SignedIn = { response: { data: SignInResponse } }
type CodeSent = { payload: { resend?: boolean; email?: string; phoneNumber?: string | false } }
type CodeVerified = { response: { data: Tokens } }

const screens: Record<Exclude<SignInStep, 'stay'>, { screen: string; params?: object }> = {
  updatePassword: { screen: Route.UpdatePassword },
  enterMobileNumber: { screen: Route.OTPEnterMobileNumber, params: { isSignUpFlow: false } },
  reverifyByPhone: { screen: Route.OTPReverifyAccount, params: { isVerifyViaEmail: false } },
  reverifyByEmail: { screen: Route.OTPReverifyAccount, params: { isVerifyViaEmail: true } },
}

/** Follows a right password: keeps the tokens and leads to the next step of the sign-in. */
export function* signinSuccess({ response }: SignedIn): Steps {
  const { data } = response
  const step = nextSignInStep(data, {
    isAuthenticated: yield* select(getIsAuthenticated),
    hasAlreadyVerifiedViaOtp: yield* select(getHasAlreadyVerifiedViaOtp),
    now: new Date(),
  })
  yield* setTokensToKeyChain(yield* select(getUserEmail), data)
  yield* put(switchOffLoadingManually())
  yield* put(setIsFirstRun(false))
  yield* put(setUserPhoneNumber(data.user?.phoneNumber ?? ''))
  yield* put(setPhoneNumberVerified(data.user?.phoneNumberVerified ?? false))
  if (step !== 'stay') globalNavigate(StackNavigatorRoute.Unauthenticated, screens[step])
}

function* onSigninRequest(): Steps {
  yield* put(switchOnLoadingManually())
}

function* signinFailed({ payload }: ReturnType<typeof signinRequest.failed>): Steps {
  yield* put(setResetPasswordData({ fieldName: 'email', fieldValue: payload.email }))
}

function* onSendOtpCodeOnSignInSuccess({ payload }: CodeSent): Steps {
  if (payload.resend) return
  if (payload.phoneNumber) yield* put(setUserPhoneNumber(payload.phoneNumber))
  const params = { OTPViaEmail: !!payload.email, isSignUpFlow: false }
  globalNavigate(Route.OTPVerifyCode, params)
}

function* identifyUser(): Steps {
  const userId = yield* select(getUserId)
  MixpanelTracker.reset()
  if (userId === null) {
    crashReporting.captureMessage(
      "No user ID received from backend, Mixpanel.identify wasn't called",
      { level: 'warning' },
    )
    return
  }
  MixpanelTracker.identify(String(userId))
  posthog.identify(String(userId))
}

/** Only a verified code opens the session; the user's details then pick the first screen. */
function* onVerifyOtpCodeOnSignInSuccess({ response }: CodeVerified): Steps {
  yield* put(setHasAlreadyVerifiedViaOtp())
  yield* setTokensToKeyChain(yield* select(getUserEmail), response.data)
  yield* identifyUser()
  yield* put(setAuthenticated())
  yield* put(setMixpanelIdentified())
  yield* put(getUserDetailsRequest({ isFreshStart: true, isAfterAuthenticationFlow: true }))
  yield* put(getUserProjectsRequest())
  yield* put(trackMixpanelEvent({ eventName: 'signedInSuccessfully' }))
}

export function* signInSaga(): Steps {
  yield* onEvery(signinRequest, onSigninRequest)
  yield* onEvery(signinRequest.succeeded, signinSuccess)
  yield* onEvery(signinRequest.failed, signinFailed)
  yield* onEvery(
    [sendOtpCodeOnSignInRequest.succeeded, sendOtpCodeViaEmailOnSignInRequest.succeeded],
    onSendOtpCodeOnSignInSuccess,
  )
  yield* onEvery(
    [verifyOtpCodeOnSignInRequest.succeeded, verifyOtpCodeViaEmailOnSignInRequest.succeeded],
    onVerifyOtpCodeOnSignInSuccess,
  )
}
