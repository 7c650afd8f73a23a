import type { Action, Store } from 'redux'

import { settled } from './settled'

// A request that follows from an answer takes a turn of its own.
const TURNS = 4

/** Dispatches actions, each once all that follows from the one before is done; gives the state. */
export const senderTo =
  <State>(store: Store<State>) =>
  async (...actions: Action[]) => {
    for (const action of actions) {
      store.dispatch(action)
      for (let turn = 0; turn < TURNS; turn += 1) await settled()
    }
    return store.getState()
  }
