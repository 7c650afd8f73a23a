import { extentOf } from './ranges'
import type { Chart } from './types'

/** The figures of a chart for those who don't see it, written as on its axis. */
export function figuresOf({ dots = [], bars = [], valueAxis: { write } }: Chart) {
  const readings = [...dots.map(({ time, value }) => ({ time, values: [value] })), ...bars]
  const [lowest, highest] = extentOf(readings.flatMap(({ values }) => values))
  const last = readings.reduce((latest, one) => (one.time < latest.time ? latest : one))
  return {
    last: last.values.map(write).reverse().join('/'),
    lowest: write(lowest),
    highest: write(highest),
  }
}
