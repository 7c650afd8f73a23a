import type { Reducer } from 'redux'

import { stateRestored } from './actions'
import { conform } from './conform'

type Fields = Record<string, unknown>

/** A field is of the kind of its initial value, or of its example once it is set. */
function soundField(stored: unknown, initial: unknown, example: unknown) {
  if (example === undefined) return conform(stored, initial)
  const sound = conform(stored, example)
  return sound === example && stored !== example ? initial : sound
}

/**
 * Lays the stored fields over a slice's own when they arrive. Missing ones keep their values, and
 * one of the wrong kind starts afresh. `examples` show the kinds of fields that start as null.
 */
export function restorable<State>(
  name: string,
  reducer: Reducer<State>,
  examples: Partial<NoInfer<State>> = {},
): Reducer<State> {
  function soundFields(stored: Fields = {}) {
    const initial = reducer(undefined, { type: 'START' }) as Fields
    const fields = Object.entries(stored).map(([field, value]) => [
      field,
      soundField(value, initial[field], (examples as Fields)[field]),
    ])
    return Object.fromEntries(fields)
  }

  return (state, action) => {
    const current = reducer(state, action)
    if (!stateRestored.match(action)) return current
    return { ...current, ...soundFields(action.payload[name]) }
  }
}
