import { useState } from 'react'

/**
 * Whether an action is under way: from `begin()` until the `onEnd` that it gives has been called. What
 * was entered stays on show until then, and a form or modal leaves by what follows a success.
 */
export function useUnderWay() {
  const [isUnderWay, setIsUnderWay] = useState(false)

  function begin(onSuccess?: () => void) {
    setIsUnderWay(true)
    const onEnd = (hasSucceeded = false) => {
      setIsUnderWay(false)
      if (hasSucceeded) onSuccess?.()
    }
    return { onEnd }
  }
  return [isUnderWay, begin] as const
}
