import { isRecord } from '../reading/readers'

const isEmpty = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length)

/**
 * Whether a stored value says all that was sent, empty fields too. What the backend has added does
 * not count; it may give a figure back as a text, and leave out what is empty.
 */
export function saysAllOf(sent: unknown, stored: unknown): boolean {
  if (isEmpty(sent) || isEmpty(stored)) return isEmpty(sent) && isEmpty(stored)
  if (isRecord(sent))
    return Object.entries(sent).every(([name, value]) => saysAllOf(value, Object(stored)[name]))
  if (Array.isArray(sent) && Array.isArray(stored))
    return sent.length === stored.length && sent.every((one, at) => saysAllOf(one, stored[at]))
  return sent === stored || Number(sent) === Number(stored)
}
