import { put } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { switchOffLoadingManually } from '../loading/actions'
import type { RequestAction } from './types'

/** Of an unanswered request no handler hears, so none switches its manual spinner off. */
export type Ending = 'succeeded' | 'failed' | 'unanswered'

/**
 * Ends the manual spinners of unanswered requests. A spinner does not say whose it is, so it stays
 * while any request is under way that it may be waiting for.
 */
export function endingOrphanedSpinners(watch: (request: RequestAction) => Steps<Ending>) {
  let running = 0
  let orphans = 0
  return function* watchAmongOthers(request: RequestAction): Steps {
    running += 1
    try {
      if ((yield* watch(request)) === 'unanswered') orphans += 1
    } finally {
      running -= 1
    }
    while (running === 0 && orphans > 0) {
      orphans -= 1
      yield* put(switchOffLoadingManually())
    }
  }
}
