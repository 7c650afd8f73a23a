import { appBecameActive } from '@/core/activity/actions'
import { onEvery } from '@/core/effects/listeners'
import { call, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { secureWindow } from '@/platform/secureWindow'
import { setAndroidHideAppPreview } from './actions'
import { getAndroidHideAppPreview } from './selectors'

function* applyChoiceToWindow(): Steps {
  yield* call(secureWindow.setIsProtected, yield* select(getAndroidHideAppPreview))
}

export function* securitySaga(): Steps {
  yield* onEvery([setAndroidHideAppPreview, appBecameActive], applyChoiceToWindow)
}
