import type { Reducer } from 'redux'

import { stateRestored } from './actions'

/** Lays the stored fields over a slice's own when they arrive; missing ones keep their values. */
export function restorable<State>(name: string, reducer: Reducer<State>): Reducer<State> {
  return (state, action) => {
    const current = reducer(state, action)
    return stateRestored.match(action) ? { ...current, ...action.payload[name] } : current
  }
}
