import { useLayoutEffect } from 'react'

import { shieldFinger } from './hastyPresses'

/**
 * For what one press could save as it comes, such as a dose, or a temperature at its usual value:
 * whoever goes on pressing only opens it. A `step` is what comes in the same place.
 */
export function useSaveShield(step?: unknown) {
  useLayoutEffect(shieldFinger, [step])
}
