import { isRecord } from '../reading/readers'

const isEmpty = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length)

/**
 * Whether a stored value has all that was sent. The backend may have added fields, left out empty ones,
 * and made texts of figures.
 */
export function saysAllOf(sent: unknown, stored: unknown): boolean {
  if (isEmpty(sent) || isEmpty(stored)) return isEmpty(sent) && isEmpty(stored)
  if (isRecord(sent))
    return Object.entries(sent).every(([name, value]) => saysAllOf(value, Object(stored)[name]))
  if (Array.isArray(sent) && Array.isArray(stored))
    return sent.length === stored.length && sent.every((one, at) => saysAllOf(one, stored[at]))
  return sent === stored || Number(sent) === Number(stored)
}
