import type { GestureResponderEvent } from 'react-native'

import { TOUCH_SIZE } from '../theme/units'
import { shieldFromPresses } from './shieldedPlaces'
import type { Place } from './shieldedPlaces'

const IMPATIENCE = 1000
/**
 * A picker records nothing, and its "Done" often lies over the next button of a form, which a quick
 * hand may press at once: only a double tap is kept off, and what hits the sheet on its way down.
 */
export const PICKER_SHIELD_TIME = 500

const LARGEST_BUTTON = 2 * TOUCH_SIZE

type Press = Pick<GestureResponderEvent, 'target' | 'nativeEvent'>
type Element = Pick<Press['target'], 'getBoundingClientRect' | 'parentElement'>

/** A button is as large as a finger, unlike what lies in it. */
function findButton(pressed: Element): DOMRect {
  const box = pressed.getBoundingClientRect()
  const isButton = Math.min(box.width, box.height) >= TOUCH_SIZE
  return isButton || !pressed.parentElement ? box : findButton(pressed.parentElement)
}

/** What the finger covers, and the whole button under it; of a card or a page, the finger's place. */
function findPlaces({ target, nativeEvent }: Press): Place[] {
  const finger = {
    left: nativeEvent.pageX - TOUCH_SIZE / 2,
    top: nativeEvent.pageY - TOUCH_SIZE / 2,
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
  }
  const { left, top, width, height } = findButton(target)
  return height < LARGEST_BUTTON ? [finger, { left, top, width, height }] : [finger]
}

let pressed: Place[] = []

export function notePress(press: Press) {
  pressed = findPlaces(press)
}

/**
 * For when something new comes to lie under the finger, such as the next step: an impatient one
 * presses a second time, and would answer what nobody has seen. All other places respond at once.
 */
export function shieldLastPress(duration = IMPATIENCE) {
  const places = pressed
  if (places.length === 0) return
  shieldFromPresses(places, duration)
  // What changes later was not brought about by this press.
  setTimeout(() => {
    if (pressed === places) pressed = []
  }, duration)
}
