import type { GestureResponderEvent } from 'react-native'

import { TOUCH_SIZE } from '../theme/units'
import { shieldPlace } from './shieldedPlaces'
import type { Place } from './shieldedPlaces'

/** In less time nobody has seen what came under the finger, and only an impatient one presses again. */
const PAUSE = 500
const LARGEST_BUTTON = 2 * TOUCH_SIZE

type Press = Pick<GestureResponderEvent, 'target' | 'nativeEvent'>
type Element = Pick<Press['target'], 'getBoundingClientRect' | 'parentElement'>

/** A button is as large as a finger, unlike what lies in it. */
function findButton(pressed: Element): DOMRect {
  const box = pressed.getBoundingClientRect()
  const isButton = Math.min(box.width, box.height) >= TOUCH_SIZE
  return isButton || !pressed.parentElement ? box : findButton(pressed.parentElement)
}

/** A finger in a hurry strays. */
const placeOfFinger = ({ nativeEvent }: Press): Place => ({
  left: nativeEvent.pageX - TOUCH_SIZE,
  top: nativeEvent.pageY - TOUCH_SIZE,
  width: 2 * TOUCH_SIZE,
  height: 2 * TOUCH_SIZE,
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

/** A press that did nothing may not be the last, and a finger that trembles comes down elsewhere. */
export const noteShieldedPress = (press: Press) => shieldPlace(placeOfFinger(press), PAUSE)

export function notePress(press: Press) {
  last = { finger: [placeOfFinger(press)], answer: placesOfAnswer(press) }
}

function shieldFor(places: keyof LastPress) {
  last?.[places].forEach((place) => shieldPlace(place, PAUSE))
}

/**
 * For when something new comes to lie under the finger, such as the next step: an impatient one
 * presses again, and would answer what nobody has seen. It is let through once it has rested.
 */
export const shieldFinger = () => shieldFor('finger')

/** For modals, as they come and as they go: the next press could record a dose. */
export const shieldAnswer = () => shieldFor('answer')

const everywhere = { left: 0, top: 0, width: Infinity, height: Infinity }

/** For what covers the screen, and may come unasked while the user is pressing elsewhere. */
export const shieldScreen = () => shieldPlace(everywhere, PAUSE)
