import type { Steps } from '@/core/effects/steps'
import { logDaySaga } from './dayEffects'
import { favouritesSaga } from './favouriteEffects'
import { logLinkSaga } from './linkEffects'
import { logPromptsSaga } from './promptEffects'
import { readingsSaga } from './readingEffects'
import { submitLogSaga } from './submitEffects'
import { symptomLogSaga } from './symptomEffects'

export function* logSaga(): Steps {
  yield* logDaySaga()
  yield* submitLogSaga()
  yield* readingsSaga()
  yield* symptomLogSaga()
  yield* favouritesSaga()
  yield* logPromptsSaga()
  yield* logLinkSaga()
}
