import type { StoredSlice } from './types'

type Fields = Record<string, unknown>
type StoredRecord = { version: number; state: Fields }

const UNVERSIONED = -1

/** The fields of a slice that are stored. */
function storedFields(state: Fields, { keep, leaveOut = [] }: StoredSlice): Fields {
  const isStored = (name: string) => (keep ? keep.includes(name) : !leaveOut.includes(name))
  return Object.fromEntries(Object.entries(state).filter(([name]) => isStored(name)))
}

function migrate(stored: Fields, from: number, { version = UNVERSIONED, steps = {} }: StoredSlice) {
  return Object.keys(steps)
    .map(Number)
    .filter((step) => step > from && step <= version)
    .sort((one, other) => one - other)
    .reduce((fields, step) => steps[step](fields), stored)
}

export function writeRecord(state: Fields, slice: StoredSlice): string {
  const record: StoredRecord = {
    version: slice.version ?? UNVERSIONED,
    state: storedFields(state, slice),
  }
  return JSON.stringify(record)
}

/** The stored fields in today's shape. Fails on a damaged record. */
export function readRecord(text: string, slice: StoredSlice): Fields {
  const { version, state } = JSON.parse(text) as StoredRecord
  return storedFields(migrate(state, version, slice), slice)
}
