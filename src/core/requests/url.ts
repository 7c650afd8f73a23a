import { getApiHost } from '../config/apiHost'

/** A value as one segment of an address. Dots alone would climb the path, however encoded. */
function segment(value: string | number) {
  if (/^\.{1,2}$/.test(String(value))) throw new Error('No address can hold such a value')
  return encodeURIComponent(value)
}

/** An address on the current API host. Inserted values are encoded: they can't change the path. */
export const api = (parts: TemplateStringsArray, ...values: (string | number)[]) =>
  getApiHost() + String.raw({ raw: parts }, ...values.map(segment))
