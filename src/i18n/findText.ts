import type { Texts } from './merge'

const own = (texts: Texts, name: string) =>
  Object.prototype.hasOwnProperty.call(texts, name) ? texts[name] : undefined

function formFor(count: number, forms: Texts) {
  const name = count === 1 ? 'one' : count === 0 && own(forms, 'zero') ? 'zero' : 'other'
  return own(forms, name)
}

/** The text under a dotted key, or nothing when the key does not lead to a text. */
export function findText(catalogue: Texts, key: string, count?: number): string | undefined {
  let found: string | Texts | undefined = catalogue
  for (const name of key.split('.')) {
    if (typeof found !== 'object') return undefined
    found = own(found, name)
  }
  if (typeof found === 'object' && count !== undefined) found = formFor(count, found)
  return typeof found === 'string' ? found : undefined
}
