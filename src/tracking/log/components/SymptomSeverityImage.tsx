import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { Face } from '@/ui/pictures/Face'
import type { Mood } from '@/ui/pictures/Face'
import { appColors } from '@/ui/theme/colors'
import { symptomGrade } from '@/ui/theme/gradeColors'
import { rem } from '@/ui/theme/units'
import type { Grade } from '../types'

const SYMPTOM_ICONS: Record<Grade, Mood> = { 0: 1, 1: 2, 2: 3, 3: 4, 4: 5 }
const SIZE = rem(61)

type Props = { grade: Grade; isSelected?: boolean; style?: StyleProp<ViewStyle> }

/** The face of a grade, in the grade's colour once it is selected. */
export function SymptomSeverityImage({ grade, isSelected = false, style }: Props) {
  const backgroundColor = isSelected ? symptomGrade[grade] : appColors.primary_transparent
  return (
    <View style={style} testID={`grade_${grade}`}>
      <View style={[styles.disc, { backgroundColor }]}>
        <Face mood={SYMPTOM_ICONS[grade]} size={SIZE * 0.7} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: appColors.primary_blue,
    borderRadius: SIZE / 2,
    borderWidth: 1.5,
  },
})
