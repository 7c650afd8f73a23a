import { onEvery } from '../effects/listeners'
import { put, select } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { setCurrentModal } from '../modals/actions'
import { logUserOut } from '../signIn/actions'
import { updateLatestVersionPrompt } from './actions'
import { getLatestVersionRequest } from './requests'
import { getIsUpdateRequired, getIsUpdateToOffer, getLatestVersion } from './selectors'

/** Signs out of a version that is no longer served, whose update then stands in place of the app. */
function* onLatestVersionSuccess(): Steps {
  if (yield* select(getIsUpdateRequired)) {
    yield* put(logUserOut())
  } else if (yield* select(getIsUpdateToOffer)) {
    yield* put(setCurrentModal('APP_VERSION_MODAL'))
    yield* put(updateLatestVersionPrompt(yield* select(getLatestVersion)))
  }
}

export function* versionInfoSaga(): Steps {
  yield* onEvery(getLatestVersionRequest.succeeded, onLatestVersionSuccess)
}
