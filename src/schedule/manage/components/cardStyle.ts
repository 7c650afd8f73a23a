import type { ViewStyle } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

export const cardStyle: ViewStyle = {
  padding: Spacing.m,
  borderColor: appColors.border_gray_3,
  borderRadius: rem(10),
  borderWidth: 1,
  backgroundColor: appColors.background_white,
}
