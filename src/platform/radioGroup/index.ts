import type { RadioGroup } from './types'

/** Phones choose by touch, and by the gestures of their screen readers. */
export const radioGroup: RadioGroup = { role: 'radiogroup' }
