import type { RadioGroup } from './types'

const steps: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 }

/** As in a browser's own group, an arrow chooses the next radio, and after the last the first. */
function onKeyDown(event: KeyboardEvent) {
  const group = event.currentTarget as HTMLElement
  const radios = [...group.querySelectorAll<HTMLElement>('[role=radio]')]
  const current = radios.findIndex((radio) => radio === document.activeElement)
  if (!(event.key in steps) || current < 0) return
  event.preventDefault()
  const next = radios.at((current + steps[event.key]) % radios.length)
  next?.focus()
  next?.click()
}

const movedByKeys = { role: 'radiogroup' as const, onKeyDown }
export const radioGroup: RadioGroup = movedByKeys
