import { onEvery } from '@/core/effects/listeners'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { PlainRoute } from '@/core/navigation/types'
import { submitPersonalDetailsSecurityRequest } from './requests'

type Passed = ActionOf<typeof submitPersonalDetailsSecurityRequest.succeeded>

/** The answer to a check may come when the user has gone elsewhere, or put the phone down there. */
export function openBehindCheck(screen: PlainRoute) {
  if (globalIsAt(Route.SettingsPersonalDetailsSecurity)) globalNavigate(screen)
}

function* openPersonalDetails({ payload }: Passed): Steps {
  openBehindCheck(payload.nextScreen ?? Route.SettingsCancerAndPersonalDetails)
}

export function* personalDetailsSecuritySaga(): Steps {
  yield* onEvery(submitPersonalDetailsSecurityRequest.succeeded, openPersonalDetails)
}
