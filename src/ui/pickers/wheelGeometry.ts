import { Extrapolation, interpolate } from 'react-native-reanimated'

// In points: the rows keep their distances on every screen.
export const ITEM_HEIGHT = 50
const ITEMS_PER_VIEW_PORT = 4
export const PICKER_HEIGHT = ITEMS_PER_VIEW_PORT * ITEM_HEIGHT
/** The room before the first row and after the last, so that each of them can reach the middle. */
export const HEADER_AND_FOOTER_PADDING = (PICKER_HEIGHT - ITEM_HEIGHT) / 2
export const PICKER_VERTICAL_PADDING = 10

/** How far a row at the window's edge leans towards the middle. */
const LEAN = 0.4 * ITEM_HEIGHT

/** How far a released wheel runs on, in seconds of its speed. */
const RUN_OUT = 0.1
/** How much of a pull beyond its ends the wheel follows. */
const GIVE = 0.3

/** How a row looks while the wheel is scrolled to that offset: whole in the middle, faint beside it. */
export function lookOfRow(index: number, scrollY: number) {
  'worklet'
  const before = ITEM_HEIGHT * (index - 1)
  const middle = ITEM_HEIGHT * index
  const after = ITEM_HEIGHT * (index + 1)
  const first = before - HEADER_AND_FOOTER_PADDING
  const last = after + HEADER_AND_FOOTER_PADDING
  const along = (points: number[], values: number[]) =>
    interpolate(scrollY, points, values, Extrapolation.CLAMP)

  return {
    opacity: along([first, before, middle, after, last], [0, 0.4, 1, 0.4, 0]),
    transform: [
      { translateY: along([first, middle, last], [-LEAN, 0, LEAN]) },
      { scale: along([first, middle, last], [0.4, 1, 0.4]) },
    ],
  }
}

export function nearestRow(scrollY: number, rows: number) {
  'worklet'
  return Math.min(Math.max(Math.round(scrollY / ITEM_HEIGHT), 0), rows - 1)
}

/** The row that is drawn nearest to that height of the rows, which lean towards the middle one. */
export function touchedRow(y: number, scrollY: number, rows: number) {
  'worklet'
  const closeness = 1 - LEAN / (ITEM_HEIGHT + HEADER_AND_FOOTER_PADDING)
  return nearestRow(scrollY + (y - ITEM_HEIGHT / 2 - scrollY) / closeness, rows)
}

/** The row at which the wheel comes to rest when it is let go at that offset and speed. */
export function landingRow(scrollY: number, speed: number, rows: number) {
  'worklet'
  return nearestRow(scrollY + speed * RUN_OUT, rows)
}

/** Where a finger holds the wheel; beyond its ends it follows reluctantly. */
export function heldOffset(offset: number, rows: number) {
  'worklet'
  const end = ITEM_HEIGHT * (rows - 1)
  if (offset < 0) return GIVE * offset
  return offset > end ? end + GIVE * (offset - end) : offset
}
