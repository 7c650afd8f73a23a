/*
 * Turns the dots, bars and line points of a chart into SVG path strings, using the x and y scales
 * of a finished layout. Marks of one colour share one string, so a chart needs as many path
 * elements as it has colours.
 */
import { line } from 'd3-shape'

import type { AppColor } from '@/ui/theme/colors'
import type { Layout } from './layout'
import type { Bar, Dot, Point } from './types'

const DOT_SIZE = 2

type Scales = Pick<Layout, 'x' | 'y'>

/**
 * An empty list of points makes d3's line return null, which becomes an empty path here.
 */
export const linePath = (points: Point[], { x, y }: Scales) =>
  line<Point>(
    ({ time }) => x(time),
    ({ value }) => y(value),
  )(points) ?? ''

const halfCircle = (across: number) => `a${DOT_SIZE},${DOT_SIZE} 0 0 0 ${across},0`
/**
 * From the centre it moves 2 left, then draws one arc 4 to the right and one 4 back, which closes
 * the circle.
 */
const CIRCLE = `m${-DOT_SIZE},0${halfCircle(2 * DOT_SIZE)}${halfCircle(-2 * DOT_SIZE)}`

/** One path a colour, however many logs there are; red comes last, so that nothing covers it. */
export function markPaths(dots: Dot[], bars: Bar[], { x, y }: Scales) {
  const at = (time: number, value: number) => `${x(time).toFixed(2)},${y(value).toFixed(2)}`
  const paths = new Map<AppColor, string>()
  const add = (color: AppColor, path: string) => paths.set(color, (paths.get(color) ?? '') + path)

  for (const { time, value, color } of dots) add(color, `M${at(time, value)}${CIRCLE}`)
  for (const { time, values, color } of bars) {
    const [low, high] = values.map((value) => at(time, value))
    add(color, `M${low}L${high}M${low}${CIRCLE}M${high}${CIRCLE}`)
  }
  const isRed = (color: AppColor) => Number(color === 'accent_redAlert')
  // The sort is stable, so the other colours keep the order in which they were first added.
  return [...paths].sort(([first], [second]) => isRed(first) - isRed(second))
}
