import { useEffect, useRef, useState } from 'react'

/** Follows a text at most once in an interval, and always ends at its latest value. */
export function usePaced(text: string, interval: number) {
  const [paced, setPaced] = useState(text)
  const nextTurn = useRef(0)

  useEffect(() => {
    if (text === paced) return
    const take = () => {
      nextTurn.current = Date.now() + interval
      setPaced(text)
    }
    const timer = setTimeout(take, Math.max(0, nextTurn.current - Date.now()))
    return () => clearTimeout(timer)
  }, [interval, paced, text])

  return paced
}
