import { put } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { switchOffLoadingManually, switchOnLoadingManually } from './actions'

/** Covers the app until the steps are done, however they end. A single request says so itself. */
export function* behindSpinner<Result>(steps: Steps<Result>): Steps<Result> {
  yield* put(switchOnLoadingManually())
  try {
    return yield* steps
  } finally {
    yield* put(switchOffLoadingManually())
  }
}
