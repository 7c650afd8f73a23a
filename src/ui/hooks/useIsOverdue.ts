import { useEffect, useState } from 'react'

const PATIENCE = 5000

/**
 * Whether an answer has been awaited for so long that the line seems broken. The request itself
 * would fail only after minutes.
 */
export function useIsOverdue(awaited: string | undefined) {
  const [overdue, setOverdue] = useState<string>()

  useEffect(() => {
    if (awaited === undefined) return
    const timer = setTimeout(() => setOverdue(awaited), PATIENCE)
    return () => {
      clearTimeout(timer)
      setOverdue(undefined)
    }
  }, [awaited])

  return awaited !== undefined && awaited === overdue
}
