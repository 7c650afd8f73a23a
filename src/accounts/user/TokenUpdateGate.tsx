import { useLayoutEffect, useState } from 'react'
import type { PropsWithChildren } from 'react'
import { useDispatch } from 'react-redux'

import { TEMPORARY__processTokens } from './actions'

/** Holds everything back until tokens of earlier versions lie in the secure store. */
export function TokenUpdateGate({ children }: PropsWithChildren) {
  const [isDone, setIsDone] = useState(false)
  const dispatch = useDispatch()

  useLayoutEffect(() => {
    dispatch(TEMPORARY__processTokens({ onComplete: () => setIsDone(true) }))
  }, [dispatch])

  return isDone ? children : null
}
