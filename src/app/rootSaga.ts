import { spawn } from 'redux-saga/effects'

import { signInSaga } from '../accounts/authentication/signInEffects'
import { signOutSaga } from '../accounts/authentication/signOutEffects'
import { completeProfileSaga } from '../accounts/firstScreen/effects'
import { userSaga } from '../accounts/user/effects'
import { mixpanelSaga } from '../core/analytics/effects'
import { downTimeSaga } from '../core/downtime/effects'
import type { Steps } from '../core/effects/steps'
import { watchRequestSaga } from '../core/requests/effects'
import { localisationSaga } from '../i18n/effects'

const routines = [
  watchRequestSaga,
  signInSaga,
  signOutSaga,
  completeProfileSaga,
  mixpanelSaga,
  userSaga,
  localisationSaga,
  downTimeSaga,
]

/** Starts every long-lived routine on its own, so that none can end another. */
export function* rootSaga(): Steps {
  for (const routine of routines) yield spawn(routine)
}
