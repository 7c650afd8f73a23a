import type { GestureResponderEvent } from 'react-native'

import { TOUCH_SIZE } from '../theme/units'
import { endImpatience, letShieldsGrow, liftShields, shieldFromPresses } from './shieldedPlaces'
import type { Place } from './shieldedPlaces'

export const IMPATIENCE = 1000
const LONGEST_IMPATIENCE = 2000
const LARGEST_BUTTON = 2 * TOUCH_SIZE

type Press = Pick<GestureResponderEvent, 'target' | 'nativeEvent'>
type Element = Pick<Press['target'], 'getBoundingClientRect' | 'parentElement'>

/** A button is as large as a finger, unlike what lies in it. */
function findButton(pressed: Element): DOMRect {
  const box = pressed.getBoundingClientRect()
  const isButton = Math.min(box.width, box.height) >= TOUCH_SIZE
  return isButton || !pressed.parentElement ? box : findButton(pressed.parentElement)
}

const placeOfFinger = ({ nativeEvent }: Press): Place => ({
  left: nativeEvent.pageX - TOUCH_SIZE / 2,
  top: nativeEvent.pageY - TOUCH_SIZE / 2,
  width: TOUCH_SIZE,
  height: TOUCH_SIZE,
})

/** With the whole button under the finger; of a card or a page, only the finger's place. */
function placesOfAnswer(press: Press): Place[] {
  const { left, top, width, height } = findButton(press.target)
  const finger = placeOfFinger(press)
  const button = { left, top, width, height }
  return height < LARGEST_BUTTON ? [finger, button] : [finger]
}

type LastPress = { finger: Place[]; answer: Place[] }
let last: LastPress | undefined

/** Whoever presses elsewhere has seen what came under the finger. */
export function notePress(press: Press) {
  if (last) liftShields(last.finger)
  endImpatience()
  last = { finger: [placeOfFinger(press)], answer: placesOfAnswer(press) }
}

function shieldFor(places: keyof LastPress) {
  const press = last
  if (!press) return
  shieldFromPresses(press[places], IMPATIENCE)
  // What changes later was not brought about by this press.
  setTimeout(() => {
    if (last === press) last = undefined
  }, IMPATIENCE)
}

/**
 * For when something new comes to lie under the finger, such as the next step: an impatient one
 * presses a second time, and would answer what nobody has seen. All other places respond at once.
 */
export const shieldFinger = () => shieldFor('finger')

/**
 * For modals, as they come and as they go: the next press could record a dose. The whole button's
 * place is shielded for a second, whatever else is pressed, and longer for whoever goes on pressing.
 */
export function shieldAnswer() {
  if (last) letShieldsGrow(last.answer, LONGEST_IMPATIENCE)
  shieldFor('answer')
}
