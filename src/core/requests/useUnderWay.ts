import { useState } from 'react'

/** Whether an action is under way: from `begin()` until the `onEnd` that it gives has been called. */
export function useUnderWay() {
  const [isUnderWay, setIsUnderWay] = useState(false)

  function begin() {
    setIsUnderWay(true)
    return { onEnd: () => setIsUnderWay(false) }
  }
  return [isUnderWay, begin] as const
}
