/** For each place of a text its fixed character, or the pattern of a typed one. */
export type Mask = readonly (string | RegExp)[]

/** The typed characters of a text. Fixed ones, and those that fit no place, are left out. */
export function unmask(text: string, mask: Mask) {
  const rest = [...text]
  let typed = ''
  for (const place of mask) {
    if (typeof place === 'string') {
      if (rest[0] === place) rest.shift()
      continue
    }
    while (rest.length > 0 && !place.test(rest[0])) rest.shift()
    typed += rest.shift() ?? ''
  }
  return typed
}

/** The typed characters with the fixed ones between them, as far as somebody has typed. */
export function applyMask(typed: string, mask: Mask) {
  const rest = [...typed]
  let text = ''
  for (const place of mask) {
    if (rest.length === 0) break
    text += typeof place === 'string' ? place : rest.shift()
  }
  return text
}
