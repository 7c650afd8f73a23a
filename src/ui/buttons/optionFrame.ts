import type { ViewStyle } from 'react-native'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

/** The frame of the few choices that a whole screen is about. */
export const optionFrame: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: rem(15),
  minHeight: rem(75),
  paddingHorizontal: rem(18),
  paddingVertical: rem(12),
  backgroundColor: appColors.background_white,
  borderColor: appColors.border_gray_2,
  borderRadius: rem(15),
  borderWidth: 1,
}
