import type { Steps } from '@/core/effects/steps'
import { openingSaga } from './openingEffects'
import { previewsSaga } from './previewEffects'
import { progressSaga } from './progressEffects'

export function* coursesSaga(): Steps {
  yield* openingSaga()
  yield* progressSaga()
  yield* previewsSaga()
}
