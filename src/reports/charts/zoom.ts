import { DAY } from '@/core/time/durations'
import type { Range } from './types'

/** Narrow enough to tell a day's logs apart, and wide enough always to hold a day's label. */
const NARROWEST = 2 * DAY

function keptInside([first, last]: Range, from: number, span: number): Range {
  const start = Math.max(first, Math.min(from, last - span))
  return [start, start + span]
}

/** The time at `anchor`, a share of the plot's width, stays under the fingers. */
export function zoomed(whole: Range, [from, to]: Range, factor: number, anchor: number) {
  const span = Math.min(Math.max(Math.round((to - from) / factor), NARROWEST), whole[1] - whole[0])
  return keptInside(whole, Math.round(from + (to - from - span) * anchor), span)
}

/** A drag to the right, by a share of the plot's width, brings earlier times into view. */
export const panned = (whole: Range, [from, to]: Range, share: number) =>
  keptInside(whole, Math.round(from - (to - from) * share), to - from)
