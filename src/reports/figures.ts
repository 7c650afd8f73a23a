import { dayOfLog } from '@/core/time/logTime'
import type { Figure, LogEntry } from '@/tracking/log/types'

/** NaN for a figure that is missing or empty, which `Number` would take for 0. */
export const readFigure = (figure?: Figure | null) => parseFloat(String(figure))

/** Null for a figure that nobody knows, which must not pass for 0. */
export function knownFigure(figure?: Figure | null) {
  const value = readFigure(figure)
  return Number.isNaN(value) ? null : value
}

export const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0)
export const mean = (values: readonly number[]) => (values.length ? sum(values) / values.length : 0)

/** The lowest and the highest of the figures that are numbers; null without any. */
export function rangeOf(figures: readonly (Figure | undefined)[]) {
  const sorted = figures
    .map(readFigure)
    .filter(Number.isFinite)
    .sort((one, other) => one - other)
  return { lowest: sorted.at(0) ?? null, highest: sorted.at(-1) ?? null }
}

/** Keeps the order of the items; of the keys too, except that whole numbers come first, rising. */
export function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const groups: Record<string, Item[]> = {}
  for (const item of items) (groups[keyOf(item)] ??= []).push(item)
  return groups
}

export type LogsByDay = Record<string, LogEntry[]>

export const groupByDay = (logs: readonly LogEntry[]): LogsByDay =>
  groupBy(logs, ({ date }) => dayOfLog(date))
