import { makeMutable } from 'react-native-reanimated'

export type Place = { left: number; top: number; width: number; height: number }

const shields = new Map<Place, ReturnType<typeof setTimeout>>()
/** Until when whoever goes on pressing in a place is not let through. */
const longestShields = new Map<Place, number>()
// Gestures are followed on a thread of their own.
const placesForGestures = makeMutable<Place[]>([])

const tellGestures = () => placesForGestures.set([...shields.keys()])

function isInside({ left, top, width, height }: Place, x: number, y: number) {
  'worklet'
  return x >= left && x <= left + width && y >= top && y <= top + height
}

/** Whether a press there was meant for what lay there before, and does nothing. */
export const isShielded = (x: number, y: number) =>
  [...shields.keys()].some((place) => isInside(place, x, y))

/** The same, for a gesture that a press is enough for. */
export function isGestureShielded(gesture: { absoluteX: number; absoluteY: number }) {
  'worklet'
  const { absoluteX, absoluteY } = gesture
  return placesForGestures.get().some((place) => isInside(place, absoluteX, absoluteY))
}

export function liftShields(places: Place[]) {
  for (const place of places) {
    clearTimeout(shields.get(place))
    shields.delete(place)
  }
  tellGestures()
}

/** A place that is shielded already stays so until the new time is over. */
export function shieldFromPresses(places: Place[], duration: number) {
  for (const place of places) {
    clearTimeout(shields.get(place))
    shields.set(
      place,
      setTimeout(() => liftShields([place]), duration),
    )
  }
  tellGestures()
}

export function letShieldsGrow(places: Place[], longest: number) {
  for (const place of places) longestShields.set(place, Date.now() + longest)
}

/** Notes a press that did nothing, which may not be the last. */
export function noteShieldedPress(x: number, y: number, patience: number) {
  for (const [place, end] of longestShields) {
    const left = end - Date.now()
    if (left > 0 && shields.has(place) && isInside(place, x, y))
      shieldFromPresses([place], Math.min(patience, left))
  }
}

/** Whoever does something else in between presses on purpose when they come back. */
export const endImpatience = () => longestShields.clear()
