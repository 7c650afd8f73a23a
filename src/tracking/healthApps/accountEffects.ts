import { patchUserDataRequest } from '@/accounts/user/requests'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setHealthAppPermission } from '@/core/permissions/actions'

/** Keeps the account told where the user's steps come from. */
function* onHealthAppPermission({ payload }: ActionOf<typeof setHealthAppPermission>): Steps {
  const { application, permissionState, ...manner } = payload
  const isEnabled = permissionState === 'GRANTED'
  switch (application) {
    case 'appleHealth':
      return yield* put(patchUserDataRequest({ stepsAppleHealthEnabled: isEnabled, ...manner }))
    case 'googleFit':
      return yield* put(patchUserDataRequest({ stepsGoogleFitEnabled: isEnabled, ...manner }))
    case 'fitbit':
      return yield* put(patchUserDataRequest({ stepsFitbitEnabled: isEnabled, ...manner }))
  }
}

export function* stepSourcesSaga(): Steps {
  yield* onEvery(setHealthAppPermission, onHealthAppPermission)
}
