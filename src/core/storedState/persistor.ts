import type { Store } from 'redux'

import { crashReporting } from '../../platform/crashReporting'
import { keyValueStorage } from '../../platform/keyValueStorage'
import { stateRestored } from './actions'
import { readRecord, writeRecord } from './record'
import type { StoredSlices } from './types'

type Fields = Record<string, unknown>
type State = Record<string, Fields>

// Changes come in bursts; a record is written once they have paused.
const WRITING_PAUSE = 250

function report(error: unknown, method: string, slice: string) {
  crashReporting.captureException(error, { level: 'error', tags: { method, slice } })
}

/**
 * Keeps slices on the phone, one record each. A record that can't be read costs its own slice at
 * most, and is left as it is: a later version may still be able to read it.
 */
export function createPersistor(store: Store<State>, slices: StoredSlices) {
  const unreadable = new Set<string>()
  let written: State = {}
  let timer: ReturnType<typeof setTimeout> | undefined

  async function read(name: string): Promise<[string, Fields][]> {
    try {
      const text = await keyValueStorage.getItem(name)
      return text === null ? [] : [[name, readRecord(text, slices[name])]]
    } catch (error) {
      unreadable.add(name)
      report(error, 'readRecord', name)
      return []
    }
  }

  async function write(name: string) {
    const state = store.getState()[name]
    if (state === written[name] || unreadable.has(name)) return
    written = { ...written, [name]: state }
    try {
      await keyValueStorage.setItem(name, writeRecord(state, slices[name]))
    } catch (error) {
      report(error, 'writeRecord', name)
    }
  }

  /** Writes what has changed since the last writing. */
  async function flush() {
    clearTimeout(timer)
    timer = undefined
    await Promise.all(Object.keys(slices).map(write))
  }

  /** Brings the stored slices back, then follows their changes. */
  async function restore() {
    const records = await Promise.all(Object.keys(slices).map(read))
    store.dispatch(stateRestored(Object.fromEntries(records.flat())))
    written = store.getState()
    store.subscribe(() => {
      timer ??= setTimeout(flush, WRITING_PAUSE)
    })
  }

  return { restore, flush }
}
