import { scaleLinear } from 'd3-scale'

import { rem } from '@/ui/theme/units'
import { dayTicks } from './timeAxis'
import type { Chart, Range, Tick } from './types'

const TIME_MARGIN = 5
export const VALUE_LABEL_GAP = rem(5)
export const DAY_LABEL_GAP = rem(2)
export const LINE_HEIGHT = 1.25

/** Labels are placed before they can be measured; the font's digits are this wide, in font sizes. */
const LETTER_WIDTH = 0.6
const WIDEST_MONTH = 2.2

/** With a letter to spare, for the signs that are wider than a digit. */
export const labelWidth = (label: string, fontSize: number) =>
  (label.length + 1) * LETTER_WIDTH * fontSize

/** The edges of the plot, with room around it for the labels and for those at its very ends. */
export function plotOf({ height, valueAxis }: Chart, width: number, fontSize: number) {
  const widest = Math.max(...valueAxis.ticks.map(({ label }) => labelWidth(label, fontSize)))
  const overhang = (WIDEST_MONTH * fontSize) / 2
  const left = Math.max(widest + VALUE_LABEL_GAP, overhang)
  const top = fontSize / 2
  const bottom = top + height
  return {
    left,
    right: Math.max(width - overhang + TIME_MARGIN, left),
    top,
    bottom,
    fullHeight: bottom + DAY_LABEL_GAP + (2 * LINE_HEIGHT + 0.5) * fontSize,
  }
}

type Plot = ReturnType<typeof plotOf>

/** Where the ends of the time range stand. */
export const timeEdges = ({ left, right }: Plot): Range => [left + TIME_MARGIN, right - TIME_MARGIN]

/** Of ticks from the lowest up, those keep their label that are clear of the one below. */
function withClearLabels(ticks: Tick[], y: (value: number) => number, fontSize: number) {
  let taken = Infinity
  return ticks.map((tick) => {
    if (!tick.label || taken - y(tick.value) < fontSize) return { ...tick, label: '' }
    taken = y(tick.value)
    return tick
  })
}

/** A range without width or height puts its points in the middle. */
export function layOut({ timeAxis, valueAxis }: Chart, plot: Plot, shown: Range, fontSize: number) {
  const [start, end] = timeEdges(plot)
  const x = scaleLinear(shown, [start, end])
  const y = scaleLinear(valueAxis.range, [
    plot.bottom - valueAxis.margin,
    plot.top + valueAxis.margin,
  ])
  const roomForLabels = Math.max((end - start) / ((WIDEST_MONTH + 0.5) * fontSize), 1)
  return {
    plot,
    fontSize,
    x,
    y,
    valueTicks: withClearLabels(valueAxis.ticks, y, fontSize),
    dayTicks: dayTicks(timeAxis.range[0], shown, roomForLabels),
  }
}

export type Layout = ReturnType<typeof layOut>
