import type { LucideIcon } from 'lucide-react-native'
import type { PressableProps, StyleProp, ViewStyle } from 'react-native'
import { Pressable } from 'react-native'

import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { rem } from '../theme/units'
import { touchArea } from './touchArea'

export type IconButtonProps = Omit<PressableProps, 'children' | 'style'> & {
  Icon: LucideIcon
  /** What it does, for those who hear it: a finished text. */
  label: string
  color?: AppColor
  size?: number
  strokeWidth?: number
  style?: StyleProp<ViewStyle>
}

/** An icon to press, with room around it for a finger. */
export const IconButton = ({
  Icon,
  label,
  color = 'primary_blue',
  size = rem(22),
  strokeWidth,
  style,
  ...pressable
}: IconButtonProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="button"
    style={({ pressed }) => [touchArea.area, style, pressed && touchArea.pressed]}
    {...pressable}
  >
    <Icon color={appColors[color]} size={size} strokeWidth={strokeWidth} />
  </Pressable>
)
