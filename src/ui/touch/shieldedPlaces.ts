import { makeMutable } from 'react-native-reanimated'

export type Place = { left: number; top: number; width: number; height: number }

type Shield = { place: Place; until: number }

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

export function shieldPlace(place: Place, duration: number) {
  const now = Date.now()
  shields = [...shields.filter(({ until }) => until > now), { place, until: now + duration }]
  shieldsForGestures.set(shields)
}
