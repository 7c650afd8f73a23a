import { TOUCH_SIZE } from '../theme/units'
import { addShield, restAt } from './shieldedPlaces'

/** In less time nobody has seen what has just come. */
const SIGHT = 250
/** A finger that presses again sooner has not looked for what came. */
const REST = 500
const REST_AFTER_ANSWER = 900
const TIME_TO_READ = 2000

type Press = { x: number; y: number; time: number }
let last: Press | undefined

/** A finger in a hurry strays. */
const shieldUnder = ({ x, y, time }: Press, rest: number) =>
  addShield({
    ...{ x, y, rest, reach: TOUCH_SIZE },
    until: Math.max(time + rest, performance.now() + SIGHT),
  })

/** Whether a press may do anything. One that may not has the finger rest anew, where it came down. */
export function takePress(x: number, y: number) {
  const press = { x, y, time: performance.now() }
  const rest = restAt(x, y)
  if (rest > 0) shieldUnder(press, rest)
  else last = press
  return rest === 0
}

/**
 * For when something new comes to lie under the finger, such as the next step: an impatient one
 * presses again, and would answer what nobody has seen. It is let through once it has rested.
 */
export function shieldFinger(rest = REST) {
  if (last) shieldUnder(last, rest)
}

/** For what lies where an answer was given: there, the next presses could record another dose. */
export const shieldAnswer = () => shieldFinger(REST_AFTER_ANSWER)

/**
 * For what covers the screen, and may come unasked while the user is pressing elsewhere. Whoever goes
 * on pressing where they opened it has not read what they would answer.
 */
export function shieldScreen({ isWarning = false } = {}) {
  shieldAnswer()
  addShield({
    ...{ x: 0, y: 0, rest: REST, reach: Infinity },
    until: performance.now() + (isWarning ? TIME_TO_READ : REST),
  })
}
