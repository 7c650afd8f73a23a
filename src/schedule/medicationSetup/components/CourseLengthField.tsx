import type { ComponentProps } from 'react'

import { NumberField } from './NumberField'

// A longer course ends on no day that a date can hold, and would be saved as one without an end.
const MAX_DIGITS = 4

/** For how many days or cycles a medication is taken. */
export const CourseLengthField = (props: ComponentProps<typeof NumberField>) => (
  <NumberField maxLength={MAX_DIGITS} {...props} />
)
