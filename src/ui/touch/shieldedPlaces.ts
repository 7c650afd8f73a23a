import { makeMutable } from 'react-native-reanimated'

type Shield = {
  x: number
  y: number
  /** How far around that point presses do nothing. */
  reach: number
  until: number
  /** How long a finger has to rest that presses there all the same. */
  rest: number
}

let shields: Shield[] = []
// Gestures are followed on a thread of their own.
const shieldsForGestures = makeMutable<Shield[]>([])

function isHeldOff(shield: Shield, x: number, y: number) {
  'worklet'
  const distance = Math.max(Math.abs(x - shield.x), Math.abs(y - shield.y))
  // Nobody can set this clock, and both threads read the same.
  return distance <= shield.reach && performance.now() < shield.until
}

/** How long a finger that has just pressed there has to rest; 0 if it is let through. */
export const restAt = (x: number, y: number) =>
  Math.max(0, ...shields.filter((shield) => isHeldOff(shield, x, y)).map(({ rest }) => rest))

/** Whether a press there was meant for what lay there before, and does nothing. */
export const isShielded = (x: number, y: number) => restAt(x, y) > 0

/** Keys have no place, and are held off only where every press is. */
export const isScreenShielded = () => isShielded(Infinity, Infinity)

/** Whether a press there does nothing, for a gesture that a press is enough for. */
export function isGestureShielded(gesture: { absoluteX: number; absoluteY: number }) {
  'worklet'
  const { absoluteX, absoluteY } = gesture
  return shieldsForGestures.get().some((shield) => isHeldOff(shield, absoluteX, absoluteY))
}

export function addShield(shield: Shield) {
  const now = performance.now()
  shields = [...shields.filter(({ until }) => until > now), shield]
  shieldsForGestures.set(shields)
}
