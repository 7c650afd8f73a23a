import { DAY } from '@/core/time/durations'
import type { LogTime } from '@/core/time/logTime'
import { monthsShort } from '../formatters'
import { extentOf } from './ranges'
import type { Range, Tick, TimeAxis } from './types'

const LONGEST_WITHOUT_ZOOM = 14 * DAY
const MOST_LABELS = 6

/** The axis counts the digits of the clock, so no zone moves a log and every day has 24 hours. */
export const timeOnAxis = (time: LogTime) => Date.parse(time)

/** From the first to the last time. The `extra` after it has no say in whether the axis zooms. */
export function timeAxisOf(marks: readonly { time: number }[], extra = 0): TimeAxis {
  const [first, last] = extentOf(marks.map(({ time }) => time))
  return { range: [first, last + extra], isZoomable: last - first > LONGEST_WITHOUT_ZOOM }
}

function dayLabel(time: number) {
  const date = new Date(time)
  return `${date.getUTCDate()}\n${monthsShort[date.getUTCMonth()]}`
}

/**
 * Whole days from `first` on that lie in the range shown, as many days apart as the labels need.
 * They are counted from `first` so that they move with the plot while it is panned.
 */
export function dayTicks(first: number, [from, to]: Range, roomForLabels: number): Tick[] {
  const days = (to - from) / DAY
  const daysApart = Math.max(Math.floor(days / MOST_LABELS) + 1, Math.ceil(days / roomForLabels))
  const step = daysApart * DAY
  const start = first + Math.ceil((from - first) / step) * step
  return Array.from({ length: Math.floor((to - start) / step) + 1 }, (_, index) => {
    const value = start + index * step
    return { value, label: dayLabel(value) }
  })
}
