import { StyleSheet, View } from 'react-native'

import { Face } from '@/ui/pictures/Face'
import type { Mood } from '@/ui/pictures/Face'
import { appColors } from '@/ui/theme/colors'
import { symptomGrade } from '@/ui/theme/gradeColors'
import type { Grade } from '../types'

const SYMPTOM_ICONS: Record<Grade, Mood> = { 0: 1, 1: 2, 2: 3, 3: 4, 4: 5 }

type Props = { grade?: Grade; size: number; isChosen?: boolean }

/** A ring with the face of a grade, in the grade's colour once it is chosen; empty without one. */
export function GradeFace({ grade, size, isChosen = false }: Props) {
  const ring = [styles.ring, { width: size, height: size }]
  if (grade === undefined) return <View style={ring} />
  return (
    <View style={[ring, isChosen && { backgroundColor: symptomGrade[grade], borderWidth: 3 }]}>
      <Face mood={SYMPTOM_ICONS[grade]} size={0.7 * size} />
    </View>
  )
}

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: appColors.primary_blue,
    borderRadius: '50%',
    borderWidth: 1.5,
  },
})
