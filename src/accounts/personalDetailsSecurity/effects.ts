import { onEvery } from '@/core/effects/listeners'
import type { Steps } from '@/core/effects/steps'
import { globalGetCurrentRoute, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { submitPersonalDetailsSecurityRequest } from './requests'

type Passed = ReturnType<typeof submitPersonalDetailsSecurityRequest.succeeded>

function* openPersonalDetails({ payload }: Passed): Steps {
  const isStillWaiting = globalGetCurrentRoute()?.name === Route.SettingsPersonalDetailsSecurity
  if (isStillWaiting) globalNavigate(payload.nextScreen ?? Route.SettingsCancerAndPersonalDetails)
}

export function* personalDetailsSecuritySaga(): Steps {
  yield* onEvery(submitPersonalDetailsSecurityRequest.succeeded, openPersonalDetails)
}
