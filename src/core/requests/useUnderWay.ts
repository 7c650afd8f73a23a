import { useState } from 'react'

/** Whether an action is under way. It tells of its end by the `onEnd` that `begin` gives for it. */
export function useUnderWay() {
  const [isUnderWay, setIsUnderWay] = useState(false)

  function begin() {
    setIsUnderWay(true)
    return { onEnd: () => setIsUnderWay(false) }
  }
  return [isUnderWay, begin] as const
}
