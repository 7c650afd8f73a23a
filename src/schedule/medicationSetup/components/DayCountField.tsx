import type { ComponentProps } from 'react'

import { NumberField } from './NumberField'

/** Takes whatever is typed or pasted, and says at once what is wrong with it. */
export const DayCountField = (props: ComponentProps<typeof NumberField>) => (
  <NumberField keyboardType="number-pad" validateOnTouchImmediately {...props} />
)
