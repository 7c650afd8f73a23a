import type { ModalId } from '@/core/modals/modalIds'
import { isRecord } from '@/core/reading/readers'
import type { Fields, Records } from './records'

/** What a record has to say once saved; nothing if it is deleted. A new one has no key yet. */
export type Change = { key?: string; says?: Fields; warning?: ModalId }

/** Whether the record has all that was asked for, whatever else it has. */
const saysAll = (record: unknown, asked: unknown): boolean =>
  isRecord(asked) || Array.isArray(asked)
    ? Object.entries(asked).every(([name, value]) => saysAll(Object(record)[name], value))
    : record === asked

const inWords = (record?: object) => (record ? JSON.stringify(record) : 'not there')
const isAlike = (one?: object, other?: object) => inWords(one) === inWords(other)

function faultOfNewRecord(before: Records, after: Records, asked: Fields, isSaved: boolean) {
  const count = (records: Records) =>
    Object.values(records).filter((record) => saysAll(record, asked)).length
  if (isSaved ? count(after) === 1 : count(after) >= count(before)) return []
  return [`${inWords(asked)} is there ${count(after)} times, and was there ${count(before)} times`]
}

function faultOfChange(before?: Fields, after?: Fields, asked?: Fields, isSaved = false) {
  const isDone = asked ? saysAll(after, { ...before, ...asked }) : !after
  if (isDone || (!isSaved && isAlike(before, after))) return []
  return [`${inWords(before)} was to be ${inWords(asked)}, and is ${inWords(after)}`]
}

const concerns =
  (key: string, record?: Fields) =>
  (change: Change): boolean =>
    change.key ? change.key === key : saysAll(record, change.says)

/** Where the backend differs from what the patient has asked for and been told. */
export function faultsBetween(before: Records, after: Records, asked: Change[], isSaved: boolean) {
  const changedByNobody = Object.keys({ ...before, ...after })
    .filter((key) => !asked.some(concerns(key, before[key] ?? after[key])))
    .filter((key) => !isAlike(before[key], after[key]))
    .map((key) => `${key} was ${inWords(before[key])}, and is ${inWords(after[key])}`)
  const unlikeAsked = asked.flatMap(({ key, says }) =>
    key
      ? faultOfChange(before[key], after[key], says, isSaved)
      : faultOfNewRecord(before, after, says!, isSaved),
  )
  return [...changedByNobody, ...unlikeAsked]
}
