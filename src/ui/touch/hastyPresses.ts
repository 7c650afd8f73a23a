import { TOUCH_SIZE } from '../theme/units'
import { addShield, findShield } from './shieldedPlaces'

/** In less time nobody has seen what has just come. */
const SIGHT = 250
/** A finger that presses again sooner has not looked for what came. */
const REST = 900
/** What covers the screen, or was brought by a press that is often repeated, is seen in this time. */
const GLANCE = 500
/** However often they press, nobody is held off for longer. */
const PATIENCE = 2000

let last = { x: NaN, y: NaN, time: 0, rest: REST, patience: PATIENCE }

/** Whether a press may do anything. One that may not has the finger rest anew, where it came down. */
export function takePress(x: number, y: number) {
  const time = performance.now()
  const shield = findShield(x, y)
  last = { x, y, time, rest: REST, patience: PATIENCE }
  if (!shield) return true

  const until = Math.min(time + shield.rest, shield.end)
  // A finger in a hurry strays.
  addShield({ ...shield, x, y, reach: TOUCH_SIZE, until })
  return false
}

/**
 * For when something new comes to lie under the finger, such as the next step: an impatient one
 * presses again, and would answer what nobody has seen. It is let through once it has rested.
 */
export function shieldFinger() {
  const { x, y, time, rest, patience } = last
  const now = performance.now()
  const until = Math.max(time + rest, now + SIGHT)
  addShield({ x, y, reach: TOUCH_SIZE, until, rest, end: now + patience })
}

/** For what covers the screen, and may come unasked while the user is pressing elsewhere. */
export function shieldScreen({ isWarning = false } = {}) {
  shieldFinger()
  const now = performance.now()
  const until = now + (isWarning ? PATIENCE : GLANCE)
  addShield({ x: 0, y: 0, reach: Infinity, until, rest: REST, end: now + PATIENCE })
}

/** For a press that is often repeated on purpose, such as on Back, or on a day. */
export function allowRepetition() {
  last.rest = GLANCE
}

/** For a press that records a dose: whoever goes on pressing there would record another one. */
export function forbidRepetition() {
  last.patience = Infinity
}
