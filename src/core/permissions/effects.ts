import { onEvery } from '../effects/listeners'
import { put, select } from '../effects/steps'
import type { ActionOf, Steps } from '../effects/steps'
import { closeModal } from '../modals/actions'
import { finishedAskingForPermission, removePermissionToAskFor } from './actions'
import { permissionsModalsScheme } from './permissionsModalsScheme'
import { getPermissionsToAskFor } from './selectors'

function* onFinishedAsking({ payload }: ActionOf<typeof finishedAskingForPermission>): Steps {
  const waiting = yield* select(getPermissionsToAskFor)
  const modal = permissionsModalsScheme[payload]
  // The finished prompt leaves the screen before the next one is asked for.
  if (modal) yield* put(closeModal(modal))
  if (waiting.includes(payload)) yield* put(removePermissionToAskFor(payload))
}

export function* permissionsSaga(): Steps {
  yield* onEvery(finishedAskingForPermission, onFinishedAsking)
}
