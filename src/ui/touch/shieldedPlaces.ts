import { makeMutable } from 'react-native-reanimated'

type Shield = {
  x: number
  y: number
  /** How far around that point presses do nothing. */
  reach: number
  until: number
  /** How long the finger has to rest after a press there. */
  rest: number
  /** When the shield goes, even if the finger never rests. */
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

/** The shield that ignores a press there; of several, the one that may last longest. */
export const findShield = (x: number, y: number) =>
  shields
    .filter((shield) => isHeldOff(shield, x, y))
    .sort((one, other) => other.end - one.end)
    .at(0)

/** Whether a press there was meant for what lay there before, and does nothing. */
export const isShielded = (x: number, y: number) => !!findShield(x, y)

/** Keys have no place on the screen, so they are ignored only while all of it is shielded. */
export const isScreenShielded = () => isShielded(Infinity, Infinity)

/** The same for gestures, which run on another thread. */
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
