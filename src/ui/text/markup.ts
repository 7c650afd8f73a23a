/** A run of text, or a span that a tag opened, with what stands inside it. */
export type MarkupNode = string | { tag: string; children: MarkupNode[] }

type Tag = { start: number; end: number; name: string; opens: boolean }

/** The first opening and the first closing tag of each name, in the order of the text. */
function findTags(text: string, names: string[]): Tag[] {
  const find = (name: string, opens: boolean): Tag => {
    const tag = opens ? `<${name}>` : `</${name}>`
    const start = text.indexOf(tag)
    return { start, end: start + tag.length, name, opens }
  }
  return names
    .flatMap((name) => [find(name, true), find(name, false)])
    .filter(({ start }) => start >= 0)
    .sort((one, other) => one.start - other.start)
}

/** Turns a text with inline tags into nested spans. Tags of other names stay text. */
export function parseMarkup(text: string, names: string[]): MarkupNode[] {
  const root: MarkupNode[] = []
  const open = [{ tag: '', children: root }]
  let position = 0

  const innermost = () => open[open.length - 1].children
  const takeText = (end: number) => {
    if (end > position) innermost().push(text.slice(position, end))
  }

  for (const { start, end, name, opens } of findTags(text, names)) {
    takeText(start)
    if (opens) {
      const span = { tag: name, children: [] }
      innermost().push(span)
      open.push(span)
    } else if (open.length > 1) {
      open.pop()
    }
    position = end
  }
  takeText(text.length)
  return root
}
