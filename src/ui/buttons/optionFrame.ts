import type { ViewStyle } from 'react-native'

import { cardFrame } from '../cards/cardFrame'
import { rem } from '../theme/units'

/** The frame of the few choices that a whole screen is about. */
export const optionFrame: ViewStyle = {
  ...cardFrame.card,
  ...cardFrame.row,
  gap: rem(15),
  minHeight: rem(75),
  paddingHorizontal: rem(18),
  paddingVertical: rem(12),
}
