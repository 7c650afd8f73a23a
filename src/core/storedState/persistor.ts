import type { Store } from 'redux'

import { crashReporting } from '@/platform/crashReporting'
import { keyValueStorage } from '@/platform/keyValueStorage'
import { readAndReport } from '../reading/readAndReport'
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

const asideKey = (name: string) => `${name}.damaged`

/** Records that were kept aside may hold anything of their user, and no reset of a slice reaches them. */
export async function forgetDamagedRecords(slices: StoredSlices) {
  await Promise.all(Object.keys(slices).map((name) => keyValueStorage.removeItem(asideKey(name))))
}

/**
 * Keeps slices on the phone, one record each. What can't be read costs its own slice at most, and
 * is never overwritten: a damaged record is kept aside, and one that the storage does not give out
 * is left alone.
 */
export function createPersistor(store: Store<State>, slices: StoredSlices) {
  const leftAlone = new Set<string>()
  const written = new Map<string, Fields>()
  let timer: ReturnType<typeof setTimeout> | undefined

  async function keepAside(name: string, text: string) {
    await keyValueStorage.setItem(asideKey(name), text)
    await keyValueStorage.removeItem(name)
  }

  async function readStored(name: string): Promise<Fields | undefined> {
    const text = await keyValueStorage.getItem(name)
    if (text === null) return undefined
    try {
      const fields = readRecord(text, slices[name])
      const { reads } = slices[name]
      return reads ? (readAndReport(reads, fields, { slice: name }) as Fields) : fields
    } catch (error) {
      report(error, 'readRecord', name)
      await keepAside(name, text)
    }
  }

  async function read(name: string): Promise<[string, Fields][]> {
    try {
      const fields = await readStored(name)
      return fields ? [[name, fields]] : []
    } catch (error) {
      leftAlone.add(name)
      report(error, 'readStorage', name)
      return []
    }
  }

  async function write(name: string) {
    const state = store.getState()[name]
    if (state === written.get(name) || leftAlone.has(name)) return
    written.set(name, state)
    try {
      await keyValueStorage.setItem(name, writeRecord(state, slices[name]))
    } catch (error) {
      // It is tried again with the next writing.
      written.delete(name)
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
    const records = (await Promise.all(Object.keys(slices).map(read))).flat()
    store.dispatch(stateRestored(Object.fromEntries(records)))
    for (const [name] of records) written.set(name, store.getState()[name])
    store.subscribe(() => {
      timer ??= setTimeout(flush, WRITING_PAUSE)
    })
  }

  return { restore, flush }
}
