import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import type { CalendarDate } from '@/core/time/dates'
import { formatShortDate } from '@/core/time/formats'
import { getSelectedTerritory } from '@/i18n/selectors'
import type { LogEntry } from '@/tracking/log/types'
import { calculateSleepTime } from '@/tracking/vitalSigns/sleep/night'
import { Separator } from '@/ui/screen/Separator'
import { Spacing } from '@/ui/theme/spacing'
import { ReportRow, RowText } from '../../components/ReportRow'
import { averageWakeupFeeling } from './averageFeeling'
import { SleepQuality, SleepRow } from './SleepRow'

/** The sleeps that ended on one day, under their total and their average quality. */
export function SleepDay({ date, logs }: { date: CalendarDate; logs: LogEntry[] }) {
  const territory = useSelector(getSelectedTerritory)
  const average = averageWakeupFeeling(logs)
  return (
    <View style={styles.day}>
      <ReportRow
        label={
          <View style={styles.heading}>
            <RowText
              verbatim={formatShortDate(date, territory)}
              typography="smallDescriptionSemiBold"
            />
            <RowText verbatim={calculateSleepTime(logs)} />
          </View>
        }
      >
        {average !== undefined && (
          <View style={styles.average}>
            <RowText verbatim="avg. " />
            <SleepQuality feeling={average} />
          </View>
        )}
      </ReportRow>
      <Separator style={styles.rule} />
      {logs.map((log) => (
        <SleepRow key={log.logId} log={log} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  day: { paddingBottom: Spacing.s },
  heading: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.s },
  average: { flexDirection: 'row' },
  rule: { width: 'auto', marginHorizontal: Spacing.m },
})
