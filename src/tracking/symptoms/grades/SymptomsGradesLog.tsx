import { StyleSheet, View } from 'react-native'

import { radioGroup } from '@/platform/radioGroup'
import { Spacing } from '@/ui/theme/spacing'
import type { Grade, SymptomLevel } from '../../log/types'
import { SymptomGrade } from './SymptomGrade'

type Props = {
  levels: SymptomLevel[]
  identifier?: string
  selectedGrade: number
  onSelectGrade: (grade: Grade) => void
  reduceSize?: boolean
}

/** The grades of a symptom, to choose one from. */
export const SymptomsGradesLog = ({ levels, identifier, reduceSize, ...choice }: Props) => (
  <View {...radioGroup} style={[styles.list, reduceSize && styles.reduced]}>
    {levels.map((level) => (
      <SymptomGrade key={`${identifier}_${level.id}`} item={level} {...choice} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  list: { gap: Spacing.l, paddingHorizontal: Spacing.m },
  reduced: { gap: Spacing.m, marginBottom: Spacing.s },
})
