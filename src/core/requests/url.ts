import { getApiHost } from '../config/apiHost'

/** An address on the current API host. Inserted values are encoded: they can't change the path. */
export function api(parts: TemplateStringsArray, ...values: (string | number)[]) {
  return getApiHost() + String.raw({ raw: parts }, ...values.map(encodeURIComponent))
}
