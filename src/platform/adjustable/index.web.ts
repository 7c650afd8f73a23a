import type { Adjustable, ValueInWords } from './types'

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

/** A browser demands the number, and has the words said in its place. */
export const valueInWords: ValueInWords = (words, { value, min, max }) => ({
  'aria-valuetext': words,
  'aria-valuenow': value,
  'aria-valuemin': min,
  'aria-valuemax': max,
})
