import { ReportCard } from '../components/ReportCard'
import { NoLogs } from '../period/NoLogs'
import { SymptomRow } from '../symptoms/components/SymptomRow'
import type { MarkedSymptom } from '../types'

type Props = {
  worstSymptomsList: MarkedSymptom[]
  onSeeAllPress: () => void
  onItemPress: (symptom: MarkedSymptom) => void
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
        hasTestID
        onPress={() => onItemPress(symptom)}
      />
    ))}
    {worstSymptomsList.length === 0 && (
      <NoLogs list="symptoms" translationKey="app.reports.worstSymptoms.empty" />
    )}
  </ReportCard>
)
