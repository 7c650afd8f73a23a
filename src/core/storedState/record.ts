import { isPlainObject } from '@reduxjs/toolkit'

import type { StoredSlice } from './types'

type Fields = Record<string, unknown>
type StoredRecord = { version?: number; state: Fields }

const UNVERSIONED = -1

/** The fields of a slice that are stored. */
function storedFields(state: Fields, { keep, leaveOut = [] }: StoredSlice): Fields {
  const isStored = (name: string) => (keep ? keep.includes(name) : !leaveOut.includes(name))
  return Object.fromEntries(Object.entries(state).filter(([name]) => isStored(name)))
}

// JavaScript lists the numeric keys of an object in rising order, so the steps run in turn.
const migrate = ({ version = UNVERSIONED, state }: StoredRecord, { steps = {} }: StoredSlice) =>
  Object.entries(steps)
    .filter(([step]) => Number(step) > version)
    .reduce((fields, [, migrateStep]) => migrateStep(fields), state)

function parseRecord(text: string): StoredRecord {
  let record
  try {
    record = JSON.parse(text)
  } catch {
    // The parser's own message would carry a piece of the user's data into the report.
    throw new Error('The record is no JSON')
  }
  if (!isPlainObject(record?.state)) throw new Error('The record holds no fields')
  return record
}

export function writeRecord(state: Fields, slice: StoredSlice): string {
  const record: StoredRecord = {
    version: Math.max(UNVERSIONED, ...Object.keys(slice.steps ?? {}).map(Number)),
    state: storedFields(slice.shorten?.(state) ?? state, slice),
  }
  return JSON.stringify(record)
}

/** The stored fields in today's shape; those of a newer version as they are. Fails on a damaged record. */
export const readRecord = (text: string, slice: StoredSlice): Fields =>
  storedFields(migrate(parseRecord(text), slice), slice)
