import type { Reducer } from 'redux'

import { stateRestored } from './actions'
import { conform } from './conform'

/**
 * Lays the stored fields over a slice's own when they arrive. Missing ones keep their values, and
 * one of another kind than its initial value starts afresh.
 */
export function restorable<State>(name: string, reducer: Reducer<State>): Reducer<State> {
  return (state, action) => {
    const current = reducer(state, action)
    if (!stateRestored.match(action)) return current
    const stored = action.payload[name] ?? {}
    const initial = reducer(undefined, { type: 'START' }) as Record<string, unknown>
    const fields = Object.keys(stored).map((field) => [
      field,
      conform(stored[field], initial[field]),
    ])
    return { ...current, ...Object.fromEntries(fields) }
  }
}
