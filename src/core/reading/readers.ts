import { isPlainObject } from '@reduxjs/toolkit'

import { readDate } from '../time/dates'

/** The names of the fields that could not be read; "entry" is one of a list, "list" a whole one. */
export type Faults = Set<string>

/** Makes of a value from outside what the app may trust; undefined where it cannot be read. */
export type Reader<Value> = (value: unknown, faults: Faults) => Value | undefined

export const isRecord = (value: unknown): value is Record<string, unknown> => isPlainObject(value)

const isMissing = (value: unknown) => value === undefined || value === null

/** Takes a number too, as the text of its digits. */
export function text<Text extends string>(value: unknown) {
  if (typeof value === 'string') return value as Text
  return typeof value === 'number' ? (String(value) as Text) : undefined
}

/** A text that is not empty, such as an id. */
export const word = <Text extends string>(value: unknown) => text<Text>(value) || undefined

export const id = (value: unknown) => (typeof value === 'number' ? value : word(value))

/** Takes a text of digits too, as a number. */
export function number(value: unknown) {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined
}

export const oneOf =
  <Word extends string>(...words: Word[]) =>
  (value: unknown) =>
    words.find((word) => word === value)

export const boolean = (value: unknown) => (typeof value === 'boolean' ? value : undefined)

/** A text that names a day or a moment. `Date.parse` is tried first, as it is faster. */
export const date = <Text extends string>(value: unknown) =>
  typeof value === 'string' && (!Number.isNaN(Date.parse(value)) || readDate(value))
    ? (value as Text)
    : undefined

/** A number as the backend gave it, or as it was typed. */
export const figure = (value: unknown) =>
  number(value) === undefined ? undefined : (value as number | string)

/** What the app only keeps, or hands back. */
export const asGiven = <Value>(value: unknown) => value as Value

/** What stands in for a value that is missing or cannot be read. */
export const or =
  <Value, Other>(read: Reader<Value>, other: Other): Reader<Value | Other> =>
  (value, faults) =>
    isMissing(value) ? other : (read(value, faults) ?? other)

/** A text that may be missing, and is empty then. */
export const orEmpty = <Text extends string>(read: Reader<Text>) => or(read, '' as Text)

export const either =
  <One, Other>(one: Reader<One>, other: Reader<Other>): Reader<One | Other> =>
  (value, faults) =>
    one(value, new Set()) ?? other(value, faults)

/** Leaves out what can be read and yet says nothing. */
export const only =
  <Value>(read: Reader<Value>, isUsable: (value: Value) => boolean): Reader<Value> =>
  (value, faults) => {
    const sound = read(value, faults)
    return sound !== undefined && isUsable(sound) ? sound : undefined
  }

/**
 * The entries that can be read. A list without a readable entry counts as unreadable: as an empty
 * list it would say that there is nothing.
 */
export const listOf =
  <Entry>(readEntry: Reader<Entry>): Reader<Entry[]> =>
  (value, faults) => {
    if (!Array.isArray(value)) return undefined
    const entries = value.map((entry) => readEntry(entry, faults))
    const readable = entries.filter((entry) => entry !== undefined)
    if (readable.length < value.length) faults.add('entry')
    return readable.length || !value.length ? readable : undefined
  }

/**
 * A list that may be missing, and is empty then. An unreadable list is empty too, but must not look
 * as if there were nothing: it is reported as a fault, by which the answer also counts as failed.
 */
export const orNone =
  <Entry>(readEntry: Reader<Entry>): Reader<Entry[]> =>
  (value, faults) => {
    if (isMissing(value)) return []
    const entries = listOf(readEntry)(value, faults)
    if (!entries) faults.add('list')
    return entries ?? []
  }

type Needed<Shape> = {
  [Name in keyof Shape as undefined extends Shape[Name] ? never : Name]: Reader<Shape[Name]>
}
type Optional<Shape> = {
  [Name in keyof Shape as undefined extends Shape[Name] ? Name : never]-?: Reader<Shape[Name]>
}
type FieldReaders<Shape> = [keyof Optional<Shape>] extends [never]
  ? [Needed<Shape>]
  : [Needed<Shape>, Optional<Shape>]

type Field = { name: string; read: Reader<unknown>; isNeeded: boolean }

const fieldsReadBy = (readers: object = {}, isNeeded = false): Field[] =>
  Object.entries(readers).map(([name, read]) => ({ name, read, isNeeded }))

function fieldByField<Read>(fields: Field[]): Reader<Read> {
  return (value, faults) => {
    if (!isRecord(value)) return undefined
    let sound = value
    for (const { name, read, isNeeded } of fields) {
      const given = value[name]
      if (given === undefined && !isNeeded) continue
      const field = read(given, faults)
      if (field === given && given !== undefined) continue
      if (field === undefined) {
        if (given !== null || isNeeded) faults.add(name)
        if (isNeeded) return undefined
      }
      if (sound === value) sound = { ...value }
      sound[name] = field
    }
    return sound as Read
  }
}

/**
 * A record of a type. If a field is missing that the type needs, the record cannot be read; an
 * optional field that cannot be read is left out. Fields that the type does not name stay as they
 * are. `part` reads an answer that holds only some of the fields.
 */
export function record<Shape extends object>(...[needed, optional]: FieldReaders<Shape>) {
  const others = fieldsReadBy(optional)
  return Object.assign(fieldByField<Shape>([...fieldsReadBy(needed, true), ...others]), {
    part: fieldByField<Partial<Shape>>([...fieldsReadBy(needed), ...others]),
  })
}

/** Some fields of a stored record: the restore compares the others with a slice's own. */
export const fieldsOf = <Shape extends object>(readers: {
  [Name in keyof Shape]?: Reader<Shape[Name]>
}) => fieldByField<Shape>(fieldsReadBy(readers))

/** A record that is of two types, each with its own reader. */
export const both =
  <One extends object, Other extends object>(
    one: Reader<One>,
    other: Reader<Other>,
  ): Reader<One & Other> =>
  (value, faults) => {
    const read = one(value, faults)
    return read && (other(read, faults) as (One & Other) | undefined)
  }

export const mapOf =
  <Value, Name extends string = string>(read: Reader<Value>): Reader<Record<Name, Value>> =>
  (value, faults) => {
    if (!isRecord(value)) return undefined
    const fields = Object.entries(value).map(([name, given]) => [name, read(given, faults)])
    return Object.fromEntries(fields.filter(([, field]) => field !== undefined))
  }
