import { patchUserDataRequest } from '@/accounts/user/requests'
import { onEvery } from '../effects/listeners'
import { put, select } from '../effects/steps'
import type { ActionOf, Steps } from '../effects/steps'
import { closeModal } from '../modals/actions'
import {
  finishedAskingForPermission,
  removePermissionToAskFor,
  setHealthAppPermission,
} from './actions'
import { permissionsModalsScheme } from './permissionsModalsScheme'
import { getPermissionsToAskFor } from './selectors'

function* onFinishedAsking({ payload }: ActionOf<typeof finishedAskingForPermission>): Steps {
  const waiting = yield* select(getPermissionsToAskFor)
  const modal = permissionsModalsScheme[payload]
  // The finished prompt leaves the screen before the next one is asked for.
  if (modal) yield* put(closeModal(modal))
  if (waiting.includes(payload)) yield* put(removePermissionToAskFor(payload))
}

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

export function* permissionsSaga(): Steps {
  yield* onEvery(finishedAskingForPermission, onFinishedAsking)
  yield* onEvery(setHealthAppPermission, onHealthAppPermission)
}
