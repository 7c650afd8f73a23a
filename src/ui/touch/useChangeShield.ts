import { useLayoutEffect } from 'react'

import { shieldScreen } from './hastyPresses'

/** For what changes by itself, as when another phone logs a dose: nobody shall answer it unseen. */
export function useChangeShield(content: unknown) {
  useLayoutEffect(() => shieldScreen(), [content])
}
