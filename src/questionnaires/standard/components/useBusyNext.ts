import { useState } from 'react'

import type { StepProps } from '../types'

/** What the footer takes, so that it waits from a press of Next until that press is dealt with. */
export function useBusyNext(onNextPress: StepProps['onNextPress']) {
  const [isLoading, setIsLoading] = useState(false)
  return {
    isLoading,
    onNextPress() {
      setIsLoading(true)
      onNextPress(() => setIsLoading(false))
    },
  }
}
