/*
 * Checks the arithmetic of zooming and panning within a whole range of days 100 to 200, above all
 * where the result would cross an end.
 */
import { DAY } from '@/core/time/durations'
import type { Range } from './types'
import { panned, zoomed } from './zoom'

const days = ([from, to]: number[]): Range => [from * DAY, to * DAY]
const WHOLE = days([100, 200])

it.each([
  ['keeps the day under the fingers in its place', [100, 200], 2, 0.2, [110, 160]],
  ['stops at two days', [140, 144], 50, 0.5, [141, 143]],
  ['widens away from an end that it touches', [180, 200], 0.5, 0, [160, 200]],
  ['never shows more than all', [120, 160], 0.1, 0.9, [100, 200]],
])('zooming %s', (_, shown, factor, anchor, expected) => {
  expect(zoomed(WHOLE, days(shown), factor, anchor)).toEqual(days(expected))
})

// A share of 9 would start at 140 - 20 * 9 = -40, so the range is held at day 100 with its width
// of 20 days kept.
it.each([
  [0.5, [130, 150]],
  [-0.25, [145, 165]],
  [9, [100, 120]],
  [-9, [180, 200]],
])('a drag by %d of the width shows the days %j', (share, expected) => {
  expect(panned(WHOLE, days([140, 160]), share)).toEqual(days(expected))
})
