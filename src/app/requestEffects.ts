import { getCurrentSignIn } from '@/accounts/authentication/selectors'
import { settleFailure } from '@/accounts/tokens/failureEffects'
import { getTokenForAction } from '@/accounts/tokens/renewalEffects'
import { getUserId } from '@/accounts/user/selectors'
import { select } from '@/core/effects/steps'
import { sendRequests } from '@/core/requests/effects'
import { getHomeOrPhoneTimezone } from '@/schedule/timezone/selectors'

/** Sends the requests in the name of whoever is signed in. */
export const requestSaga = () =>
  sendRequests({
    currentSignIn: () => select(getCurrentSignIn),
    currentAccount: () => select(getUserId),
    homeZone: () => select(getHomeOrPhoneTimezone),
    tokenFor: getTokenForAction,
    settleFailure,
  })
