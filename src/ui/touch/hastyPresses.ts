import { TOUCH_SIZE } from '../theme/units'
import { addShield, findShield } from './shieldedPlaces'

/** Nobody can see in less time what has just come. */
const SIGHT = 250
/** Whoever presses again sooner has not looked at what came. */
const REST = 900
/** Enough to see what covers the whole screen, or what a press brings that is often repeated. */
const GLANCE = 500
/** Nobody is held off for longer where nothing can be saved unread, however often they press. */
const PATIENCE = 2000

let last = { x: NaN, y: NaN, time: 0, rest: REST }

/** Whether a press may do anything. After one that may not, the finger has to rest again. */
export function takePress(x: number, y: number) {
  const time = performance.now()
  const shield = findShield(x, y)
  last = { x, y, time, rest: REST }
  if (!shield) return true

  const until = Math.min(time + shield.rest, shield.end)
  // A hasty finger does not stay in place, so the shield follows it.
  addShield({ ...shield, x, y, reach: TOUCH_SIZE, until })
  return false
}

function shieldLastPress(patience: number) {
  const { x, y, time, rest } = last
  const now = performance.now()
  const until = Math.max(time + rest, now + SIGHT)
  addShield({ x, y, reach: TOUCH_SIZE, until, rest, end: now + patience })
}

/**
 * For when a modal or a form comes to lie under the finger: an impatient user presses again, and would
 * record a dose or a reading that nobody has seen. Presses count again only once the finger has rested.
 */
export const shieldFinger = () => shieldLastPress(Infinity)

/** For the next screen or step: whoever leafs on without a rest is let through in the end. */
export const shieldStep = () => shieldLastPress(PATIENCE)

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
