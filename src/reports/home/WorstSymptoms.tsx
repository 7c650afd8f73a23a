import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { RoundSansFont } from '@/ui/theme/fonts'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { ReportCard } from '../components/ReportCard'
import { EmptyText, RowText } from '../components/ReportRow'
import { getTextColorBySeverity } from '../severity'
import type { MarkedSymptom } from '../types'

type Props = {
  worstSymptomsList: MarkedSymptom[]
  onSeeAllPress: () => void
  onItemPress: (symptom: MarkedSymptom) => void
}

function SymptomRow({ symptom, onPress }: { symptom: MarkedSymptom; onPress: () => void }) {
  const { log, count, isDanger } = symptom
  const grade = symptom.grade ?? 0
  const color = appColors[getTextColorBySeverity(isDanger)]
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={styles.row}
      testID={`${log.name}-grade_${grade}-${count}`}
    >
      <RowText verbatim={log.name} style={styles.name} />
      <View style={styles.figures}>
        <RowText
          translationKey="app.reports.worstSymptoms.grade_html"
          options={{ grade }}
          externalBindingStyles={[{ color, fontFamily: RoundSansFont.semiBold }]}
        />
        <RowText translationKey="app.reports.worstSymptoms.count_html" options={{ count }} />
      </View>
      <ChevronRight color={appColors.primary_blue} size={rem(20)} />
    </TouchableOpacity>
  )
}

export const WorstSymptoms = ({ worstSymptomsList, onSeeAllPress, onItemPress }: Props) => (
  <ReportCard
    title="app.reports.worstSymptoms.title"
    link={{
      text: 'app.reports.worstSymptoms.seeAll',
      onPress: onSeeAllPress,
      testID: 'seeAllSymptoms',
    }}
  >
    {worstSymptomsList.map((symptom) => (
      <SymptomRow
        key={symptom.log.identifier}
        symptom={symptom}
        onPress={() => onItemPress(symptom)}
      />
    ))}
    {worstSymptomsList.length === 0 && (
      <EmptyText translationKey="app.reports.worstSymptoms.empty" />
    )}
  </ReportCard>
)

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
