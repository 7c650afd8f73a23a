import { toggled } from '@/ui/form/toggled'

const SEPARATOR = ';'

/**
 * The ticked values. A value may itself contain the separator, so the longest that fits is taken
 * first. A value may also be empty.
 */
export function readSelection(text: string | null, values: string[]): string[] {
  if (text === null || (!text && !values.includes(text))) return []
  const [whole] = values
    .filter((value) => `${text}${SEPARATOR}`.startsWith(`${value}${SEPARATOR}`))
    .sort((a, b) => b.length - a.length)
  const first = whole ?? text.split(SEPARATOR)[0]
  const rest = text.slice(first.length)
  return [first, ...(rest ? readSelection(rest.slice(SEPARATOR.length), values) : [])]
}

/** The answer once a value was ticked or unticked; null when nothing is left. */
export function toggleSelection(selection: string[], value: string) {
  const left = toggled(selection, value)
  return left.length > 0 ? left.join(SEPARATOR) : null
}
