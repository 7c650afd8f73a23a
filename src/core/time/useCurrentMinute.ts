import { useEffect, useState } from 'react'

import { useAppState } from '../activity/useAppState'
import { minuteOf } from './instants'

const TICK = 10_000

/** The present time, renewed once in each minute and at once on a return to the app. */
export function useCurrentMinute() {
  const [time, setTime] = useState(Date.now)
  const isActive = useAppState() === 'active'

  useEffect(() => {
    if (!isActive) return
    const tick = () => {
      const now = Date.now()
      setTime((shown) => (minuteOf(shown) === minuteOf(now) ? shown : now))
    }
    tick()
    const clock = setInterval(tick, TICK)
    return () => clearInterval(clock)
  }, [isActive])
  return time
}
