import { View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { rem } from '@/ui/theme/units'
import type { Grade } from '../types'
import { GradeFace } from './GradeFace'

type Props = { grade: Grade; isSelected?: boolean; style?: StyleProp<ViewStyle> }

export const SymptomSeverityImage = ({ grade, isSelected, style }: Props) => (
  <View style={style} testID={`grade_${grade}`}>
    <GradeFace grade={grade} isChosen={isSelected} size={rem(61)} />
  </View>
)
