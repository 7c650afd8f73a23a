import { makeMutable } from 'react-native-reanimated'

export type Place = { left: number; top: number; width: number; height: number }

let places: Place[] = []
// Gestures are followed on a thread of their own.
const placesForGestures = makeMutable(places)

function setPlaces(next: Place[]) {
  places = next
  placesForGestures.set(next)
}

function isInside({ left, top, width, height }: Place, x: number, y: number) {
  'worklet'
  return x >= left && x <= left + width && y >= top && y <= top + height
}

/** Whether a press there was meant for what lay there before, and does nothing. */
export const isShielded = (x: number, y: number) => places.some((place) => isInside(place, x, y))

/** The same, for a gesture that a press is enough for. */
export function isGestureShielded(gesture: { absoluteX: number; absoluteY: number }) {
  'worklet'
  const { absoluteX, absoluteY } = gesture
  return placesForGestures.get().some((place) => isInside(place, absoluteX, absoluteY))
}

export function shieldFromPresses(shielded: Place[], duration: number) {
  setPlaces([...places, ...shielded])
  setTimeout(() => setPlaces(places.filter((place) => !shielded.includes(place))), duration)
}
