import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import type { SymptomLevel } from '@/tracking/log/types'
import { Separator } from '@/ui/screen/Separator'
import { useUnfolding } from '@/ui/scroll/useUnfolding'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { RowText, RowValue } from '../../components/ReportRow'
import { gradeColor } from '../levels'

const KeyRow = ({ level }: { level: SymptomLevel }) => (
  <View style={styles.row}>
    <RowValue
      translationKey="app.reports.symptomOverview.grade"
      options={{ grade: level.id }}
      color={gradeColor(level)}
    />
    <RowText
      verbatim={level.about}
      color={level.isDanger ? 'accent_redAlert' : 'primary_blue'}
      style={styles.about}
    />
  </View>
)

/** What each grade of the symptom means; folded away until it is asked for. */
export function GradeKey({ levels }: { levels: SymptomLevel[] }) {
  const [isOpen, setIsOpen] = useState(false)
  const key = useUnfolding(isOpen)
  const Angle = isOpen ? ChevronUp : ChevronDown
  return (
    <View ref={key}>
      <Separator />
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.toggle}
      >
        <RowText verbatim="Key" />
        <Angle color={appColors.primary_blue} size={rem(20)} />
      </TouchableOpacity>
      {isOpen &&
        levels.map((level, index) => (
          <View key={level.id} style={styles.level}>
            {index > 0 && <Separator />}
            <KeyRow level={level} />
          </View>
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xs,
    minHeight: 44,
  },
  level: { paddingHorizontal: Spacing.m },
  row: { flexDirection: 'row', gap: Spacing.m, paddingVertical: Spacing.s },
  about: { flex: 1 },
})
