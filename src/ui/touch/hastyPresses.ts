import { TOUCH_SIZE } from '../theme/units'
import { addShield, findShield } from './shieldedPlaces'

/** Nobody can see in less time what has just come. */
const SIGHT = 250
/** Whoever presses again sooner has not looked at what came. */
const REST = 900
/** Enough to see what covers the whole screen, or what a press brings that is often repeated. */
const GLANCE = 500
/** Nobody is held off for longer, however often they press. */
const PATIENCE = 2000

let last = { x: NaN, y: NaN, time: 0, rest: REST, patience: PATIENCE }

/** Whether a press may do anything. After one that may not, the finger has to rest again. */
export function takePress(x: number, y: number) {
  const time = performance.now()
  const shield = findShield(x, y)
  last = { x, y, time, rest: REST, patience: PATIENCE }
  if (!shield) return true

  const until = Math.min(time + shield.rest, shield.end)
  // A hasty finger does not stay in place, so the shield follows it.
  addShield({ ...shield, x, y, reach: TOUCH_SIZE, until })
  return false
}

/**
 * For when something new comes to lie under the finger, such as the next step: an impatient user
 * presses again, and would answer a question that nobody has seen. Presses count again once the
 * finger has rested.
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
