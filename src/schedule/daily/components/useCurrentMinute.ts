import { useEffect, useState } from 'react'

const TICK = 10_000

const minuteOf = (time: number) => Math.floor(time / 60_000)

/** The present time, renewed once in each minute. */
export function useCurrentMinute() {
  const [time, setTime] = useState(Date.now)
  useEffect(() => {
    const clock = setInterval(() => {
      const now = Date.now()
      if (minuteOf(now) !== minuteOf(time)) setTime(now)
    }, TICK)
    return () => clearInterval(clock)
  }, [time])
  return time
}
