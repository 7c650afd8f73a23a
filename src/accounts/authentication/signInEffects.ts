/*
 * Handles the outcome of a password sign-in. A success stores the tokens and phone details, then
 * opens the screen that `nextSignInStep` picked; a failure keeps the typed email for a password
 * reset. Navigation comes last, so that the next screen finds the tokens already handled.
 */
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { behindSpinner } from '@/core/loading/behindSpinner'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { Destination } from '@/core/navigation/types'
import { setIsFirstRun } from '../onboarding/actions'
import { setTokensToKeyChain } from '../tokens/effects'
import { setPhoneNumberVerified, setUserPhoneNumber } from '../user/actions'
import { getIsAuthenticated, getUserEmail } from '../user/selectors'
import { setResetPasswordData } from './actions'
import type { SignInStep } from './nextSignInStep'
import { nextSignInStep } from './nextSignInStep'
import { signinRequest } from './requests'
import { getHasAlreadyVerifiedViaOtp } from './selectors'
import type { SignInResponse } from './types'

/**
 * Names just the part of the success action that `signinSuccess` reads.
 */
type SignedIn = { response: { data: SignInResponse } }

/**
 * Each entry is spread into `globalNavigate` as route and parameters. 'stay' has no entry because
 * it leaves the user on the current screen.
 */
const screens: Record<Exclude<SignInStep, 'stay'>, Destination> = {
  updatePassword: [Route.UpdatePassword],
  enterMobileNumber: [Route.OTPEnterMobileNumber, { isSignUpFlow: false }],
  reverifyByPhone: [Route.OTPReverifyAccount, { isVerifyViaEmail: false }],
  reverifyByEmail: [Route.OTPReverifyAccount, { isVerifyViaEmail: true }],
}

/** Follows a right password: keeps the tokens and leads to the next step of the sign-in. */
export function* signinSuccess({ response }: SignedIn): Steps {
  const { data } = response
  // Decided before the writes below, so it rests on the state as it was when this handler started.
  const step = nextSignInStep(data, {
    isAuthenticated: yield* select(getIsAuthenticated),
    hasAlreadyVerifiedViaOtp: yield* select(getHasAlreadyVerifiedViaOtp),
    now: new Date(),
  })
  yield* behindSpinner(setTokensToKeyChain(yield* select(getUserEmail), data))
  yield* put(setIsFirstRun(false))
  // An answer without a user or number writes '' and false, so that values of an earlier user
  // don't linger.
  yield* put(setUserPhoneNumber(data.user?.phoneNumber ?? ''))
  yield* put(setPhoneNumberVerified(data.user?.phoneNumberVerified ?? false))
  // The check also narrows the type: 'stay' is no key of `screens`.
  if (step !== 'stay') globalNavigate(...screens[step])
}

function* signinFailed({ payload }: ActionOf<typeof signinRequest.failed>): Steps {
  yield* put(setResetPasswordData({ fieldName: 'email', fieldValue: payload.email }))
}

export function* signInSaga(): Steps {
  yield* onEvery(signinRequest.succeeded, signinSuccess)
  yield* onEvery(signinRequest.failed, signinFailed)
}
