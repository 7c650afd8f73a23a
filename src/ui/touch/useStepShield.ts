import { useLayoutEffect } from 'react'

import { shieldStep } from './hastyPresses'

/**
 * For steps that take each other's place within a screen, and for what unfolds: a double tap on
 * "Next" skips none, and one on a folded card leaves it open.
 */
export function useStepShield(step: unknown) {
  useLayoutEffect(() => shieldStep, [step])
}
