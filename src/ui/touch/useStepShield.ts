import { useLayoutEffect } from 'react'

import { shieldFinger } from './lastPress'

/** For steps that take each other's place within a screen: a double tap on "Next" skips none. */
export function useStepShield(step: unknown) {
  useLayoutEffect(() => () => shieldFinger(), [step])
}
