import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { toInstant } from '@/core/time/instants'
import { getTimezone } from '@/platform/device'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { setCurrentTimezone } from '@/schedule/timezone/actions'
import { resetPasswordData } from '../authentication/actions'
import { setTokensToKeyChain } from '../tokens/effects'
import { changeUnits, setAccountCreatedDate, setMixpanelIdentified } from '../user/actions'
import { identifyToAnalytics, identifyToCrashReporting } from '../user/identity'
import { getIsEmployee, getUserId } from '../user/selectors'
import { defaultUnitsOf } from '../user/units'
import { signupRequest } from './requests'

type SignedUp = ActionOf<typeof signupRequest.succeeded>
type NewAccount = SignedUp['payload']

function* identify({ userEmail, firstName }: NewAccount): Steps {
  const id = yield* select(getUserId)
  const isEmployee = yield* select(getIsEmployee)
  identifyToAnalytics(id)
  MixpanelTracker.set({ $email: userEmail, 'Is Employee': isEmployee, 'First Name': firstName })
  yield* put(setMixpanelIdentified())
  identifyToCrashReporting({ isEmployee, email: userEmail, id })
}

function* trackConsents(account: NewAccount): Steps {
  const consents = {
    privacyPolicy: account.isPrivacyPolicyConfirmed,
    EULA: account.isEULAConfirmed,
    marketingTickBox: account.isEmailSubscriptionConfirmed,
  }
  for (const [name, isGiven] of Object.entries(consents)) {
    yield* trackEvent(`${name}${isGiven ? 'Accepted' : 'Declined'}`)
  }
}

/** The new account can do nothing before its phone number is confirmed. */
function* signupSuccess({ payload, response }: SignedUp): Steps {
  yield* setTokensToKeyChain(payload.userEmail, response.data)
  yield* put(setCurrentTimezone(getTimezone()))
  yield* put(setAccountCreatedDate(toInstant(new Date())))
  yield* put(changeUnits({ units: defaultUnitsOf(payload.territory), failsQuietly: true }))
  yield* identify(payload)
  yield* trackConsents(payload)
  yield* trackEvent('signedUpSuccessfully')
  yield* put(resetPasswordData())
  globalNavigate(Route.OTPEnterMobileNumber, { isSignUpFlow: true })
}

export function* signUpSaga(): Steps {
  yield* onEvery(signupRequest.succeeded, signupSuccess)
}
