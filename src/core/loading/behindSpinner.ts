import { put } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { switchOffLoadingManually, switchOnLoadingManually } from './actions'

/**
 * Covers the app with the spinner until the steps are done, however they end. A single request has
 * the rule `isWaitedFor` for that.
 */
export function* behindSpinner<Result>(steps: Steps<Result>): Steps<Result> {
  yield* put(switchOnLoadingManually())
  try {
    return yield* steps
  } finally {
    yield* put(switchOffLoadingManually())
  }
}
