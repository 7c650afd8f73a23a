import { makeMutable } from 'react-native-reanimated'

type Shield = {
  x: number
  y: number
  /** How far around that point presses do nothing. */
  reach: number
  until: number
  /** How long a finger has to rest that presses there all the same. */
  rest: number
  /** Presses there do nothing until then at most. */
  end: number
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

/** What holds a press there off: of several, the one that may do so longest. */
export const findShield = (x: number, y: number) =>
  shields
    .filter((shield) => isHeldOff(shield, x, y))
    .sort((one, other) => other.end - one.end)
    .at(0)

/** Whether a press there was meant for what lay there before, and does nothing. */
export const isShielded = (x: number, y: number) => !!findShield(x, y)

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
