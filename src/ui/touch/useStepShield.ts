import { useLayoutEffect } from 'react'

import { shieldFinger, shieldStep } from './hastyPresses'

/**
 * For steps that take each other's place within a screen, and for what unfolds: a double tap on
 * "Next" skips none, and one on a folded card leaves it open. Where one press can save a step as it
 * comes, such as a dose, it is shielded like a new screen.
 */
export function useStepShield(step: unknown, { canSave = false } = {}) {
  const shield = canSave ? shieldFinger : shieldStep
  useLayoutEffect(() => shield, [shield, step])
}
