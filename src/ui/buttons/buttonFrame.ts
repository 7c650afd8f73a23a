import type { ViewStyle } from 'react-native'

import { device } from '@/platform/device'
import { rem } from '../theme/units'

/** The frame that filled and outlined buttons share. */
export const buttonFrame: ViewStyle = {
  minHeight: Math.max(rem(44), 44),
  minWidth: device.isTablet ? '35%' : '60%',
  borderRadius: rem(30),
  marginTop: rem(30),
  paddingVertical: rem(12),
  paddingHorizontal: rem(15),
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  alignSelf: 'center',
}
