/** Texts and groups of texts under their names. */
export type Texts = { [name: string]: string | Texts }

/** The texts with others laid over them, name by name; neither record is changed. */
export function merge(texts: Texts, over: Texts): Texts {
  const merged = { ...texts }
  for (const [name, text] of Object.entries(over)) {
    const below = merged[name]
    const areGroups = typeof below === 'object' && typeof text === 'object'
    merged[name] = areGroups ? merge(below, text) : text
  }
  return merged
}
