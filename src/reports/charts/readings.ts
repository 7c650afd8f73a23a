import type { LogEntry } from '@/tracking/log/types'
import { timeOnAxis } from './timeAxis'
import type { Point } from './types'

export const oldestFirst = (logs: readonly LogEntry[]) =>
  [...logs].sort((first, second) => timeOnAxis(first.date) - timeOnAxis(second.date))

export const isDrawable = (...figures: number[]) => figures.every(Number.isFinite)

/** Oldest first. A log whose time or value is no number has no point. */
export const pointsOf = (logs: readonly LogEntry[], valueOf: (log: LogEntry) => number): Point[] =>
  oldestFirst(logs)
    .map((log) => ({ time: timeOnAxis(log.date), value: valueOf(log) }))
    .filter(({ time, value }) => isDrawable(time, value))
