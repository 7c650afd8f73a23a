import type { LucideIcon } from 'lucide-react-native'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { rem } from '@/ui/theme/units'

const AREA = Math.max(rem(48), 44)

/** Where the add button floats, and where the menu that it opens has its close button. */
export const buttonCorner = { right: rem(38), bottom: rem(20) }

type Props = {
  Icon: LucideIcon
  label: TranslationKey
  size: number
  onPress: () => void
  style?: StyleProp<ViewStyle>
  testID: string
}

export const RoundButton = ({ Icon, label, size, style, ...touchable }: Props) => (
  <TouchableOpacity
    {...touchable}
    accessibilityLabel={I18n.t(label)}
    accessibilityRole="button"
    style={[styles.area, style]}
  >
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
      <Icon color={appColors.primary_white} size={size / 2} strokeWidth={2.5} />
    </View>
  </TouchableOpacity>
)

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  area: { ...centred, width: AREA, height: AREA },
  disc: {
    ...centred,
    backgroundColor: appColors.primary_plum,
    ...elevationShadowStyle(5, appColors.primary_black),
  },
})
