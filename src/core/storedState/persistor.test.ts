import { combineReducers, configureStore, createAction } from '@reduxjs/toolkit'

import { crashReporting } from '@/platform/crashReporting'
import { forgetEverything, keyValueStorage, storedItems } from '@test/phoneServices'
import { stateRestored } from './actions'
import { createPersistor } from './persistor'
import { restorable } from './restorable'
import type { StoredSlices } from './types'

type Notes = { texts: string[]; draft?: string }

const write = createAction<string>('WRITE')

const notesReducer = (state: Notes = { texts: [] }, action: unknown): Notes =>
  write.match(action) ? { ...state, texts: [...state.texts, action.payload] } : state

const add = (text: string) => (stored: Record<string, unknown>) => ({
  ...stored,
  texts: [...(stored.texts as string[]), text],
})

const slices: StoredSlices = {
  diary: { steps: { 1: add('one'), 10: add('ten'), 2: add('two') } },
  letters: { leaveOut: ['draft'] },
}

/** Starts the app on what the phone holds. */
async function start() {
  const reducer = combineReducers({
    diary: restorable('diary', notesReducer),
    letters: restorable('letters', notesReducer),
  })
  const store = configureStore({ reducer })
  const persistor = createPersistor(store, slices)
  await persistor.restore()
  return { store, persistor, texts: () => store.getState().diary.texts }
}

const record = (version: number | undefined, ...texts: string[]) =>
  JSON.stringify({ version, state: { texts } })

const report = jest.spyOn(crashReporting, 'captureException')

beforeEach(() => {
  forgetEverything()
  report.mockClear()
  storedItems.set('letters', record(-1, 'Dear Ann'))
})

afterEach(() => {
  expect(report.mock.calls.join()).not.toContain('secret')
})

test.each([
  ['without a version', undefined, ['old', 'one', 'two', 'ten']],
  ['of an older version', 1, ['old', 'two', 'ten']],
  ['of this version', 10, ['old']],
  ['of a newer version', 11, ['old']],
])('a record %s takes the steps since then, in their order', async (_, version, expected) => {
  storedItems.set('diary', record(version, 'old'))
  const { persistor, store } = await start()
  expect(store.getState().diary.texts).toEqual(expected)

  store.dispatch(write('new'))
  await persistor.flush()
  expect((await start()).texts()).toEqual([...expected, 'new'])
})

test.each([
  ['that is no JSON', '{"state":{"texts":["my secret'],
  ['that is empty', 'null'],
  ['whose fields are gone', '{"version":10,"state":["secret"]}'],
  ['that a step fails on', '{"version":1,"state":{"texts":5}}'],
])('a record %s costs its own slice only, and is kept aside', async (_, damaged) => {
  storedItems.set('diary', damaged)
  const { persistor, store, texts } = await start()
  expect(texts()).toEqual([])
  expect(store.getState().letters.texts).toEqual(['Dear Ann'])
  expect(report).toHaveBeenCalledTimes(1)

  store.dispatch(write('new'))
  await persistor.flush()
  expect((await start()).texts()).toEqual(['new'])
  expect([...storedItems.values()]).toContain(damaged)
  expect(report).toHaveBeenCalledTimes(1)
})

test('a record that the storage does not give out is not overwritten', async () => {
  storedItems.set('diary', record(10, 'old'))
  const read = jest.spyOn(keyValueStorage, 'getItem').mockRejectedValueOnce(new Error('busy'))
  const { persistor, store } = await start()
  read.mockRestore()
  store.dispatch(write('new'))
  await persistor.flush()

  expect((await start()).texts()).toEqual(['old'])
  expect(storedItems.get('letters')).toContain('new')
})

test('a field that is left out starts afresh', async () => {
  storedItems.set('letters', '{"state":{"texts":["Dear Ann"],"draft":"Dear"}}')
  const { persistor, store } = await start()
  expect(store.getState().letters).toEqual({ texts: ['Dear Ann'] })

  store.dispatch(stateRestored({ letters: { draft: 'Dear Bob' } }))
  await persistor.flush()
  expect(storedItems.get('letters')).not.toContain('Dear Bob')
})

test('a change that could not be written is written with the next one', async () => {
  const { persistor, store } = await start()
  const writing = jest.spyOn(keyValueStorage, 'setItem').mockRejectedValue(new Error('full'))
  store.dispatch(write('new'))
  await persistor.flush()
  writing.mockRestore()
  await persistor.flush()

  expect((await start()).texts()).toEqual(['new'])
})
