import { TouchableOpacity } from 'react-native'
import type { TouchableOpacityProps } from 'react-native'

import { cardFrame } from './cardFrame'

/** A card that is one button as a whole. */
export const PressableCard = ({ style, ...props }: TouchableOpacityProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.7}
    style={[cardFrame.card, style]}
    {...props}
  />
)
