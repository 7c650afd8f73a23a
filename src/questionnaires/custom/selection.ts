import { toggled } from '@/ui/form/toggled'

const SEPARATOR = ';'

/** The ticked values. One may hold the separator itself, so whole values are matched, longest first. */
export function readSelection(text: string | null, values: string[]): string[] {
  if (!text) return []
  const [whole] = values
    .filter((value) => `${text}${SEPARATOR}`.startsWith(`${value}${SEPARATOR}`))
    .sort((a, b) => b.length - a.length)
  const first = whole ?? text.split(SEPARATOR)[0]
  return [first, ...readSelection(text.slice(first.length + SEPARATOR.length), values)]
}

/** The answer once a value was ticked or unticked; null when nothing is left. */
export const toggleSelection = (selection: string[], value: string) =>
  toggled(selection, value).join(SEPARATOR) || null
