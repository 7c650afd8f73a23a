import { patchUserDataRequest } from '@/accounts/user/requests'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setHealthAppPermission } from '@/core/permissions/actions'

/** Keeps the account told where the user's steps come from. */
function* onHealthAppPermission({ payload }: ActionOf<typeof setHealthAppPermission>): Steps {
  const isEnabled = payload.permissionState === 'GRANTED'
  switch (payload.application) {
    case 'appleHealth':
      return yield* put(patchUserDataRequest({ stepsAppleHealthEnabled: isEnabled }))
    case 'googleFit':
      return yield* put(patchUserDataRequest({ stepsGoogleFitEnabled: isEnabled }))
    case 'fitbit':
      return yield* put(patchUserDataRequest({ stepsFitbitEnabled: isEnabled }))
  }
}

export function* stepSourcesSaga(): Steps {
  yield* onEvery(setHealthAppPermission, onHealthAppPermission)
}
