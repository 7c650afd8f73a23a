import { useLayoutEffect } from 'react'

import { shieldFinger } from './hastyPresses'

/**
 * For what one press could save as it comes, such as a dose, or a temperature at its usual value:
 * whoever goes on pressing only opens it. `savable` names what comes in the same place, if anything
 * there can be saved.
 */
export function useSaveShield(savable: string | boolean = true) {
  useLayoutEffect(() => {
    if (savable) shieldFinger()
  }, [savable])
}
