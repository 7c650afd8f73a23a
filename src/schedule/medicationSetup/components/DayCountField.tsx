import type { ComponentProps } from 'react'

import { NumberField } from './NumberField'

// A picker draws a circle for each day of a cycle, and the request lists each day on.
const MAX_DIGITS = 3

export const DayCountField = (props: ComponentProps<typeof NumberField>) => (
  <NumberField maxLength={MAX_DIGITS} {...props} />
)
