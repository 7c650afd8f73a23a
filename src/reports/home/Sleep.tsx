import { View } from 'react-native'
import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { formatSleepMinutes } from '@/tracking/vitalSigns/sleep/night'
import { ReportCard } from '../components/ReportCard'
import { ReportRow, RowText, RowValue } from '../components/ReportRow'
import { NoLogs } from '../period/NoLogs'
import type { PeriodReport } from '../period/periodReport'
import { getSleepReport } from '../selectors'
import { reportedSleepQuality } from '../sleepQuality'

function SleepFigures({ allSleepLogs, averageScore, averageDuration }: PeriodReport['sleep']) {
  const quality = reportedSleepQuality(averageScore)
  const duration = averageDuration !== null && formatSleepMinutes(Math.round(averageDuration))
  return (
    <View testID={`avgSleep-${duration}`}>
      <ReportRow label={<RowText translationKey="app.reports.sleep.numberOfLogs" />}>
        <RowValue
          translationKey="app.reports.sleep.logsNumber"
          options={{ logsNumber: allSleepLogs.length }}
        />
      </ReportRow>
      <ReportRow label={<RowText translationKey="app.reports.sleep.averageScore" />}>
        <RowValue
          translationKey="app.reports.sleep.averageScoreValue"
          options={{ averageScoreValue: quality.text }}
          color={quality.color}
        />
      </ReportRow>
      {duration && (
        <ReportRow label={<RowText translationKey="app.reports.sleep.averageDuration" />}>
          <RowValue
            translationKey="app.reports.sleep.averageDurationValue"
            options={{ averageDuration: duration }}
          />
        </ReportRow>
      )}
    </View>
  )
}

export function Sleep() {
  const sleep = useSelector(getSleepReport)
  return (
    <ReportCard
      title="app.reports.sleep.title"
      link={
        !sleep.isEmpty && {
          text: 'app.reports.sleep.seeAll',
          onPress: () => globalNavigate(Route.ReportsSleepDetails),
          testID: 'seeAllSleep',
        }
      }
    >
      {sleep.isEmpty ? (
        <NoLogs list="sleep" translationKey="app.reports.sleep.empty" />
      ) : (
        <SleepFigures {...sleep} />
      )}
    </ReportCard>
  )
}
