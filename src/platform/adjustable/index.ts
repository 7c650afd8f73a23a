import type { Adjustable } from './types'

/** Screen readers move a slider by two actions; small steps would take a hundred of them. */
export const adjustable: Adjustable = (largeStep, move) => ({
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) =>
    move(nativeEvent.actionName === 'increment' ? largeStep : -largeStep),
})
