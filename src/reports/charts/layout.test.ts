/*
 * Tests the chart layout without rendering: the time axis, the labels' places, the scales and the
 * paths drawn with them. Small helpers build a chart from points and lay it out for a given width
 * and font size, so each test changes just what it is about. Positions are compared with the
 * plot's own edges, which keeps the tests independent of how wide the value labels make the left
 * side.
 */
import { DAY, HOUR } from '@/core/time/durations'
import { logTime } from '@test/logs'
import { labelWidth, layOut, plotOf, timeEdges } from './layout'
import { linePath, markPaths } from './paths'
import { dayTicks, timeAxisOf, timeOnAxis } from './timeAxis'
import type { Chart, Point } from './types'

const at = (clock: string) => timeOnAxis(logTime(clock))
const FIRST = at('2026-03-01T20:00')

function chartOf(line: Point[], valueAxis: Partial<Chart['valueAxis']> = {}): Chart {
  const ticks = [{ value: 50, label: '11st 13lbs' }]
  return {
    height: 150,
    timeAxis: timeAxisOf(line),
    valueAxis: { range: [0, 100], ticks, write: String, margin: 5, ...valueAxis },
    line,
  }
}

/**
 * With 0 days both points share one time, which gives a range without width.
 */
const spanning = (days: number) =>
  chartOf([
    { time: FIRST, value: 0 },
    { time: FIRST + days * DAY, value: 100 },
  ])

const drawn = (chart: Chart, width = 320, fontSize = 10) =>
  layOut(chart, plotOf(chart, width, fontSize), chart.timeAxis.range, fontSize)

describe('the time axis', () => {
  // The two cases sit on either side of the limit: exactly 14 days fit without zooming, one minute
  // more does not.
  it.each([
    ['2026-03-15T08:00', false],
    ['2026-03-15T08:01', true],
  ])('from 1 March 08:00 over a clock change to %s zooms: %s', (last, isZoomable) => {
    // The later log comes first to show that order doesn't matter. The extra hour widens only the
    // end of the range.
    const axis = timeAxisOf([{ time: at(last) }, { time: at('2026-03-01T08:00') }], HOUR)
    expect(axis).toEqual({ range: [at('2026-03-01T08:00'), at(last) + HOUR], isZoomable })
  })

  it('has its ticks at the time of day of the first log, and none beyond the range', () => {
    // The next tick would be 4 March at 20:00, twelve hours past the end.
    expect(dayTicks(FIRST, [FIRST, at('2026-03-04T08:00')], 10)).toEqual([
      { value: FIRST, label: '1\nMar' },
      { value: at('2026-03-02T20:00'), label: '2\nMar' },
      { value: at('2026-03-03T20:00'), label: '3\nMar' },
    ])
  })

  it('keeps its ticks on the same days while it is panned', () => {
    const labelsFrom = (day: number) =>
      dayTicks(FIRST, [FIRST + day * DAY, FIRST + (day + 14) * DAY], 10).map(({ label }) => label)
    // Ticks are three days apart, counted from the first log and not from the edge in view. Panned
    // by a day, the range runs from 2 to 16 March: the 1st drops out and the 16th comes in.
    expect(labelsFrom(0)).toEqual(['1\nMar', '4\nMar', '7\nMar', '10\nMar', '13\nMar'])
    expect(labelsFrom(1)).toEqual(['4\nMar', '7\nMar', '10\nMar', '13\nMar', '16\nMar'])
  })
})

describe.each([
  ['a usual phone', 320, 10],
  ['a small phone in large text', 250, 13],
])('on %s', (_, width, fontSize) => {
  it.each([0, 1, 5, 6, 14, 365, 36_500])('the labels of %d days are whole and apart', (days) => {
    const { dayTicks: ticks, x } = drawn(spanning(days), width, fontSize)
    const places = ticks.map(({ value }) => x(value))
    // A label is taken to reach one font size to either side of its tick.
    const half = fontSize

    // Short spans have fewer days than labels wanted: 0 days allow one tick, 1 day two, and longer
    // spans need at least three.
    expect(places.length).toBeGreaterThanOrEqual(Math.min(days + 1, 3))
    expect(places.length).toBeLessThanOrEqual(6)
    expect(places[0] - half).toBeGreaterThanOrEqual(0)
    expect(places[places.length - 1] + half).toBeLessThanOrEqual(width)
    places.slice(1).forEach((place, index) => {
      expect(place - places[index]).toBeGreaterThan(2 * half)
    })
  })
})

it('draws the ends of both ranges a margin inside the plot, higher values further up', () => {
  const chart = spanning(3)
  const layout = drawn(chart)
  const { left, right, top, bottom } = layout.plot

  // The path starts with M, so the split yields an empty first piece, which is dropped before the
  // numbers are read.
  const places = linePath(chart.line!, layout).split(/[ML,]/).slice(1).map(Number)
  // Drawn y grows downwards, so the value 0 lies near the bottom and 100 near the top.
  expect(places).toEqual([left + 5, bottom - 5, right - 5, top + 5])
  expect(left).toBeGreaterThanOrEqual(labelWidth('11st 13lbs', 10))
})

it('puts a point in the middle of ranges without width and height', () => {
  const layout = drawn(chartOf([{ time: FIRST, value: 70 }], { range: [70, 70] }))
  const [start, end] = timeEdges(layout.plot)

  expect(layout.x(FIRST)).toBe((start + end) / 2)
  // 75 is half the chart's height of 150.
  expect(layout.y(70)).toBe(layout.plot.top + 75)
})

it('leaves out value labels that would overlap, and keeps their grid lines', () => {
  // Of the 150 in height, 140 remain between the margins for 100 units, so ticks 4 apart stand 5.6
  // apart, too close for text of size 10. Every second one has 11.2.
  const ticks = [0, 4, 8, 12, 16].map((value) => ({ value, label: String(value) }))
  const { valueTicks } = drawn(chartOf([{ time: FIRST, value: 1 }], { ticks }))

  expect(valueTicks.map(({ label }) => label)).toEqual(['0', '', '8', '', '16'])
})

it('draws red marks over the others', () => {
  const dots = (['accent_redAlert', 'primary_purple', 'accent_redAlert'] as const).map((color) => ({
    time: FIRST,
    value: 50,
    color,
  }))
  const paths = markPaths(dots, [], drawn(spanning(3)))

  // Each dot starts with one M, so counting them counts the dots in a path. The red path comes
  // last and is therefore painted on top, although a red dot came first.
  expect(paths.map(([color, path]) => [color, path.match(/M/g)?.length])).toEqual([
    ['primary_purple', 1],
    ['accent_redAlert', 2],
  ])
})
