import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { readLogTime } from '@/core/time/logTime'
import { getSelectedTerritory } from '@/i18n/selectors'
import type { LogEntry, SymptomLevel } from '@/tracking/log/types'
import { Separator } from '@/ui/screen/Separator'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { RowText, RowValue } from '../../components/ReportRow'
import { formatSymptomDetailsTime } from '../../formatters'
import { gradeColor, levelOfGrade } from '../levels'

type Props = { log: LogEntry; levels: SymptomLevel[]; isFirst: boolean }

export function SymptomLogRow({ log: { date, data, level }, levels, isFirst }: Props) {
  const territory = useSelector(getSelectedTerritory)
  return (
    <View style={styles.inset}>
      {!isFirst && <Separator />}
      <View style={styles.log}>
        <RowText verbatim={formatSymptomDetailsTime(readLogTime(date), territory)} />
        <View style={styles.grade}>
          {data.grade !== undefined && (
            <RowValue
              translationKey="app.reports.symptomDetails.grade"
              options={{ grade: data.grade }}
              color={gradeColor(level)}
            />
          )}
          <RowText verbatim={levelOfGrade(levels, data.grade)?.about} style={styles.about} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: Spacing.m },
  log: { gap: rem(2), paddingVertical: Spacing.s },
  grade: { flexDirection: 'row', gap: Spacing.m },
  about: { flex: 1 },
})
