import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet'
import { View } from 'react-native'

import { appColors } from '../theme/colors'

export const BackgroundComponent = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View
    pointerEvents={pointerEvents}
    style={[style, { backgroundColor: appColors.background_white }]}
  />
)
