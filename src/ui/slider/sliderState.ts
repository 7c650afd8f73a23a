import { createContext } from 'react'

import type { Mood } from '../pictures/Face'

/** What changes while the cursor is dragged. Only the parts that show it are drawn anew then. */
export type SliderState = {
  value: number
  unit: string
  /** The value as a screen reader says it. */
  valueText: string
  /** The colour of the line under the cursor. */
  color: string
  /** The face of the cursor. */
  mood?: Mood
}

export const SliderStateContext = createContext<SliderState>({
  value: 0,
  unit: '',
  valueText: '',
  color: '',
})
