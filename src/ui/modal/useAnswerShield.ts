import { useCallback, useRef } from 'react'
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

type Element = Pick<GestureResponderEvent['target'], 'getBoundingClientRect' | 'parentElement'>

/** A button is as large as a finger, unlike what lies in it. */
function findButton(pressed: Element): DOMRect {
  const box = pressed.getBoundingClientRect()
  const isButton = Math.min(box.width, box.height) >= TOUCH_SIZE
  return isButton || !pressed.parentElement ? box : findButton(pressed.parentElement)
}

/** What the finger covers, and the whole button under it. Beside a card, there is only the screen. */
function findPlaces({ target, currentTarget, nativeEvent }: GestureResponderEvent): Place[] {
  const finger = {
    left: nativeEvent.pageX - TOUCH_SIZE / 2,
    top: nativeEvent.pageY - TOUCH_SIZE / 2,
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
  }
  const { left, top, width, height } = findButton(target)
  const isButton = height < currentTarget.getBoundingClientRect().height
  return isButton ? [finger, { left, top, width, height }] : [finger]
}

/**
 * For what leaves the screen once it is answered: an impatient finger presses a second time, and
 * would hit what comes to light.
 */
export function useAnswerShield(duration = IMPATIENCE) {
  const pressed = useRef<Place[]>([])

  const notePress = (press: GestureResponderEvent) => {
    pressed.current = findPlaces(press)
    return false
  }
  const forgetPress = () => {
    pressed.current = []
  }
  const shieldAnswer = useCallback(() => shieldFromPresses(pressed.current, duration), [duration])

  return { notePress, forgetPress, shieldAnswer }
}
