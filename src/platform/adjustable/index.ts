import type { Adjustable, ValueInWords } from './types'

/** Screen readers move a slider by two actions; small steps would take a hundred of them. */
export const adjustable: Adjustable = (largeStep, move) => ({
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) =>
    move(nativeEvent.actionName === 'increment' ? largeStep : -largeStep),
})

/** Android would add the bare number to the words, also that of a slider without an answer. */
export const valueInWords: ValueInWords = (words) => ({ 'aria-valuetext': words })
