import { patchUserDataRequest } from '@/accounts/user/requests'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setHealthAppPermission } from '@/core/permissions/actions'
import { IN_BACKGROUND } from '@/core/requests/steering'

type Sources = Parameters<typeof patchUserDataRequest>[0]

const tellAccount = (sources: Sources) =>
  put(patchUserDataRequest({ ...sources, ...IN_BACKGROUND }))

/** Keeps the account told where the user's steps come from. */
function* onHealthAppPermission({ payload }: ActionOf<typeof setHealthAppPermission>): Steps {
  const isEnabled = payload.permissionState === 'GRANTED'
  switch (payload.application) {
    case 'appleHealth':
      return yield* tellAccount({ stepsAppleHealthEnabled: isEnabled })
    case 'googleFit':
      return yield* tellAccount({ stepsGoogleFitEnabled: isEnabled })
    case 'fitbit':
      return yield* tellAccount({ stepsFitbitEnabled: isEnabled })
  }
}

export function* stepSourcesSaga(): Steps {
  yield* onEvery(setHealthAppPermission, onHealthAppPermission)
}
