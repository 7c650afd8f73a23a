import type { LucideIcon } from 'lucide-react-native'
import type { PressableProps, StyleProp, ViewStyle } from 'react-native'
import { Pressable, StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { elevationShadowStyle } from '../theme/shadow'
import { rem } from '../theme/units'
import { touchArea } from './touchArea'

type Props = Omit<PressableProps, 'children' | 'style'> & {
  Icon: LucideIcon
  label: TranslationKey
  /** Of the disc. */
  color?: AppColor
  size?: number
  /** It floats over what scrolls. */
  isRaised?: boolean
  style?: StyleProp<ViewStyle>
}

/** A white icon on a disc. */
export const RoundButton = ({
  Icon,
  label,
  color = 'primary_plum',
  size = rem(36),
  isRaised,
  style,
  ...pressable
}: Props) => (
  <Pressable
    accessibilityLabel={I18n.t(label)}
    accessibilityRole="button"
    style={({ pressed }) => [touchArea.area, style, pressed && touchArea.pressed]}
    {...pressable}
  >
    <View
      style={[
        styles.disc,
        isRaised && styles.raised,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: appColors[color] },
      ]}
    >
      <Icon color={appColors.primary_white} size={0.55 * size} strokeWidth={2.25} />
    </View>
  </Pressable>
)

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  raised: elevationShadowStyle(4, appColors.primary_black),
})
