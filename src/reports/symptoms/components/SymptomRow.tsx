import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { RoundSansFont } from '@/ui/theme/fonts'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { RowText } from '../../components/ReportRow'
import { getTextColorBySeverity } from '../../severity'
import type { MarkedSymptom } from '../../types'

type Props = { symptom: MarkedSymptom; onPress: () => void; hasTestID?: boolean }

/** A symptom with its worst grade and how often it was logged. */
export function SymptomRow({ symptom, onPress, hasTestID }: Props) {
  const { log, count, isDanger } = symptom
  const { grade = 0 } = symptom
  const color = appColors[getTextColorBySeverity(isDanger)]
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={styles.row}
      testID={hasTestID ? `${log.name}-grade_${grade}-${count}` : undefined}
    >
      <RowText verbatim={log.name} style={styles.name} />
      <View style={styles.figures}>
        {grade !== null && (
          <RowText
            translationKey="app.reports.worstSymptoms.grade_html"
            options={{ grade }}
            externalBindingStyles={[{ color, fontFamily: RoundSansFont.semiBold }]}
          />
        )}
        {count !== null && (
          <RowText translationKey="app.reports.worstSymptoms.count_html" options={{ count }} />
        )}
      </View>
      <ChevronRight color={appColors.primary_blue} size={rem(20)} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    minHeight: 44,
    paddingLeft: Spacing.m,
    paddingRight: Spacing.s,
    paddingVertical: rem(6),
  },
  name: { flex: 1 },
  figures: { alignItems: 'flex-end' },
})
