import { makeMutable } from 'react-native-reanimated'

export type Place = { left: number; top: number; width: number; height: number }

type Shield = {
  place: Place
  until: number
  /** How long a finger that presses there all the same has to rest before it is let through. */
  rest: number
}

let shields: Shield[] = []
// Gestures are followed on a thread of their own.
const shieldsForGestures = makeMutable<Shield[]>([])

function isHeldOff({ place, until }: Shield, x: number, y: number) {
  'worklet'
  const { left, top, width, height } = place
  const isInside = x >= left && x <= left + width && y >= top && y <= top + height
  return isInside && Date.now() < until
}

/** Whether a press there was meant for what lay there before, and does nothing. */
export const isShielded = (x: number, y: number) =>
  shields.some((shield) => isHeldOff(shield, x, y))

/** The same, for a gesture that a press is enough for. */
export function isGestureShielded(gesture: { absoluteX: number; absoluteY: number }) {
  'worklet'
  const { absoluteX, absoluteY } = gesture
  return shieldsForGestures.get().some((shield) => isHeldOff(shield, absoluteX, absoluteY))
}

/** A place that is shielded already stays so at least for its own time. */
export function shieldPlace(place: Place, duration: number, rest = 0) {
  const now = Date.now()
  const standing = shields.filter(({ until }) => until > now)
  const earlier = standing.find((shield) => shield.place === place)
  const until = Math.max(now + duration, earlier?.until ?? 0)
  shields = [...standing.filter((shield) => shield !== earlier), { place, until, rest }]
  shieldsForGestures.set(shields)
}

/** A press that did nothing may not be the last. */
export function noteShieldedPress(x: number, y: number) {
  for (const shield of shields)
    if (isHeldOff(shield, x, y)) shieldPlace(shield.place, shield.rest, shield.rest)
}
