import { useEffect, useState } from 'react'
import type { PropsWithChildren } from 'react'

import { restoreApiHost } from './chosenApiHost'
import { isStaging } from './environment'

/** In staging builds, holds everything back until requests go to the backend that was chosen. */
export function APIHostRehydrationGate({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(!isStaging)

  useEffect(() => {
    const open = () => setIsReady(true)
    if (!isReady) restoreApiHost().then(open, open)
  }, [isReady])

  return isReady ? children : null
}
