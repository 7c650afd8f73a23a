/** At most `count` indexes to label, evenly spread, with both ends among them. */
export function getChartKeys(first: number, last: number, count: number) {
  const span = last - first
  const length = Math.min(span + 1, count)
  const step = span < count ? 1 : span / (count - 1)
  return Array.from({ length }, (_, key) => first + Math.round(step * key))
}
