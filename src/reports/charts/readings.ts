import { earliestFirst } from '@/tracking/log/lists'
import type { LogEntry } from '@/tracking/log/types'
import { timeOnAxis } from './timeAxis'
import type { Point } from './types'

export const isDrawable = (...figures: number[]) => figures.every(Number.isFinite)

/** Oldest first. A log whose time or value is no number has no point. */
export const pointsOf = (logs: readonly LogEntry[], valueOf: (log: LogEntry) => number): Point[] =>
  earliestFirst(logs)
    .map((log) => ({ time: timeOnAxis(log.date), value: valueOf(log) }))
    .filter(({ time, value }) => isDrawable(time, value))
