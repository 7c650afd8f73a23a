import { StyleSheet, View } from 'react-native'

import { formatDayAndMonth } from '@/core/time/formats'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import type { ReportSymptom } from '../../answers'
import { ReportCard } from '../../components/ReportCard'
import { RowText } from '../../components/ReportRow'
import { DetailsPage } from '../../details/DetailsPage'
import { PeriodText } from '../../details/PeriodText'
import { GradeKey } from '../components/GradeKey'
import { SymptomLogRow } from '../components/SymptomLogRow'
import { SymptomSeverityChartContainer } from '../components/SymptomSeverityChartContainer'
import { levelsOf } from '../levels'

type Props = { symptom: ReportSymptom }

const SeverityCard = ({ symptom: { log, count } }: Props) => (
  <ReportCard title="app.reports.symptomOverview.title">
    <View style={styles.descriptions}>
      <PeriodText
        text="app.reports.symptomOverview.description_html"
        options={{ symptomName: log.name }}
        format={formatDayAndMonth}
      />
      {count !== null && (
        <RowText
          translationKey="app.reports.symptomOverview.additionalDescription_html"
          options={{ symptomName: log.name, count }}
        />
      )}
    </View>
    <SymptomSeverityChartContainer />
    <GradeKey levels={levelsOf(log)} />
  </ReportCard>
)

export const SymptomOverview = ({ symptom }: Props) => (
  <DetailsPage
    above={<SeverityCard symptom={symptom} />}
    header={
      <LocalisedText
        translationKey="app.reports.symptomDetails.title"
        typography="h3"
        role="heading"
      />
    }
    rows={symptom.items}
    keyOf={({ logId }) => logId}
    renderRow={(log, index) => (
      <SymptomLogRow log={log} levels={levelsOf(symptom.log)} isFirst={index === 0} />
    )}
    empty={{ text: 'app.reports.symptomDetails.empty', list: 'symptoms' }}
  />
)

const styles = StyleSheet.create({
  descriptions: { gap: Spacing.s, paddingHorizontal: Spacing.m, paddingVertical: Spacing.xs },
})
