import X from 'lucide-react-native/icons/x'
import { StyleSheet, TouchableOpacity } from 'react-native'
import type { TouchableOpacityProps } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

/** The side of the square that takes the press. */
export const CROSS_AREA = 44

type Props = TouchableOpacityProps & { size?: number; color?: AppColor }

export const CloseCross = ({ size = 22, color = 'primary_blue', style, ...props }: Props) => (
  <TouchableOpacity
    accessibilityLabel={I18n.t('app.general.close')}
    accessibilityRole="button"
    style={[styles.area, style]}
    {...props}
  >
    <X color={appColors[color]} size={rem(size)} strokeWidth={2.6} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  area: { width: CROSS_AREA, height: CROSS_AREA, alignItems: 'center', justifyContent: 'center' },
})
