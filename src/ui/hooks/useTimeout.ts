import { useEffect, useEffectEvent } from 'react'

/** Acts once, that long after the wait began. Drawing anew does not restart it; leaving ends it. */
export function useTimeout(act: () => void, delay: number, isWaiting = true) {
  const onTime = useEffectEvent(act)
  useEffect(() => {
    if (!isWaiting) return
    const timer = setTimeout(() => onTime(), delay)
    return () => clearTimeout(timer)
  }, [delay, isWaiting])
}
