import type { Adjustable } from './types'

/** The keys that a browser's own slider listens to. */
export const adjustable: Adjustable = (largeStep, move) => {
  const steps: Record<string, number> = {
    ArrowUp: 1,
    ArrowRight: 1,
    ArrowDown: -1,
    ArrowLeft: -1,
    PageUp: largeStep,
    PageDown: -largeStep,
    End: Infinity,
    Home: -Infinity,
  }
  const onKeyDown = (event: KeyboardEvent) => {
    if (!(event.key in steps)) return
    event.preventDefault()
    move(steps[event.key])
  }
  const reachedByKeys = { tabIndex: 0 as const, onKeyDown }
  return reachedByKeys
}
