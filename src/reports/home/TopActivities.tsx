import { StyleSheet, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { RoundSansFont } from '@/ui/theme/fonts'
import { Spacing } from '@/ui/theme/spacing'
import type { ReportActivity } from '../answers'
import { ReportCard } from '../components/ReportCard'
import { ReportRow, RowText, RowValue } from '../components/ReportRow'
import { NoLogs } from '../period/NoLogs'
import type { PeriodReport } from '../period/periodReport'

type Props = {
  topActivitiesList: ReportActivity[]
  stepsTotal: PeriodReport['stepsTotal']
}

const figure = [{ color: appColors.primary_purple, fontFamily: RoundSansFont.semiBold }]

const StepsRow = ({ dailyAvg }: { dailyAvg: number }) => (
  <View style={styles.steps}>
    <ReportRow label={<RowText translationKey="app.reports.topActivities.steps" />}>
      <RowText
        translationKey="app.reports.topActivities.steps_html"
        options={{ steps: Math.round(dailyAvg) }}
        externalBindingStyles={figure}
      />
    </ReportRow>
  </View>
)

function ActivityRow({ log, total, count }: ReportActivity) {
  const minutes = Math.round(Number(total))
  return (
    <ReportRow
      label={<RowText verbatim={log.name} />}
      testID={`activities-${log.name}-${minutes}-total`}
    >
      {count === null ? (
        <RowValue
          translationKey="app.logs.activitiesLogsList.itemDuration"
          options={{ count: minutes }}
        />
      ) : (
        <RowText
          translationKey="app.reports.topActivities.count_html"
          options={{ minutes, count }}
          externalBindingStyles={figure}
          textAlign="right"
        />
      )}
    </ReportRow>
  )
}

export function TopActivities({ topActivitiesList, stepsTotal }: Props) {
  const { dailyAvg, total } = stepsTotal
  const hasSteps = dailyAvg !== null && total !== 0
  return (
    <ReportCard title="app.reports.topActivities.title">
      {hasSteps && <StepsRow dailyAvg={dailyAvg} />}
      {topActivitiesList.map((activity) => (
        <ActivityRow key={activity.log.identifier} {...activity} />
      ))}
      {topActivitiesList.length === 0 && (
        <NoLogs
          list="activities"
          translationKey="app.reports.topActivities.empty"
          options={{ other: hasSteps ? ' other' : '' }}
        />
      )}
    </ReportCard>
  )
}

const styles = StyleSheet.create({
  steps: {
    paddingBottom: Spacing.xs,
    marginBottom: Spacing.xs,
    borderBottomWidth: 1,
    borderBottomColor: appColors.border_gray_2,
  },
})
