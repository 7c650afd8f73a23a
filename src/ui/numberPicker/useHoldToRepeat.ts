import { useEffect, useRef } from 'react'

import { useLatestCallback } from '../hooks/useLatestCallback'

const REPEAT_INTERVAL = 200

/** The handlers for a `NumberPicker`'s buttons: one step at once, and more while it is held. */
export function useHoldToRepeat(steps: { increment: () => void; decrement: () => void }) {
  const increment = useLatestCallback(steps.increment)
  const decrement = useLatestCallback(steps.decrement)
  const repetition = useRef<ReturnType<typeof setInterval>>(undefined)

  const release = useLatestCallback(() => clearInterval(repetition.current))
  useEffect(() => release, [release])

  const hold = (step: () => void) => {
    release()
    step()
    repetition.current = setInterval(step, REPEAT_INTERVAL)
  }
  return {
    onPressInAdd: () => hold(increment),
    onPressInMinus: () => hold(decrement),
    onPressOut: release,
  }
}
