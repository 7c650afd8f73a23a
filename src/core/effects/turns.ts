import { call } from './steps'
import type { Steps } from './steps'

/** Lets steps run one after the other that must not run side by side. */
export function createTurns() {
  let last: Promise<void> = Promise.resolve()

  return function* inTurn<Result>(steps: Steps<Result>): Steps<Result> {
    const former = last
    let end = () => {}
    last = new Promise((resolve) => (end = resolve))
    try {
      yield* call(() => former)
      return yield* steps
    } finally {
      end()
    }
  }
}
