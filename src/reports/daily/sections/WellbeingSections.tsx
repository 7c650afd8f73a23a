import { useSelector } from 'react-redux'

import { formatLogTime } from '@/tracking/log/logDates'
import { formatSteps, getIsStepsItem } from '@/tracking/log/steps'
import { appColors } from '@/ui/theme/colors'
import { FigureBar } from '../../components/FigureBar'
import { ReportRow, RowText, RowValue, TimedLabel } from '../../components/ReportRow'
import { formatAverageValue } from '../../formatters'
import { getTextColorBySeverity } from '../../severity'
import type { MarkedLog } from '../../types'
import {
  getHasSelectedDayFeeling,
  getSelectedDayActivities,
  getSelectedDayFeeling,
  getSelectedDaySymptoms,
} from '../selectors'
import type { DailyActivity } from '../types'
import { Section } from './Section'

export function DailyReportFeeling() {
  const average = `${formatAverageValue(useSelector(getSelectedDayFeeling) ?? 0)}%`
  return useSelector(getHasSelectedDayFeeling) ? (
    <FigureBar
      label="app.reports.dailyReportFeeling.text"
      value={average}
      testID={`avgFeeling-${average}`}
    />
  ) : (
    <Section
      title="app.reports.dailyReportFeeling.title"
      emptyText="app.reports.dailyReportFeeling.emptyText"
      from={['feelings']}
    />
  )
}

function symptomRow({ date, logTypeName, data: { grade }, isDanger }: MarkedLog) {
  const color = getTextColorBySeverity(isDanger)
  return (
    <ReportRow
      label={<TimedLabel time={formatLogTime(date)} text={logTypeName} />}
      testID={`symptom-${logTypeName}-${grade}-${appColors[color]}`}
    >
      {grade !== undefined && (
        <RowValue
          translationKey="app.reports.dailyReportSymptoms.grade"
          options={{ grade }}
          color={color}
        />
      )}
    </ReportRow>
  )
}

export const DailyReportSymptoms = () => (
  <Section
    title="app.reports.dailyReportSymptoms.title"
    emptyText="app.reports.dailyReportSymptoms.empty"
    from={['symptoms']}
    items={useSelector(getSelectedDaySymptoms)}
    renderRow={symptomRow}
  />
)

/** The name of a row of steps says what it counts; all else is in minutes. */
const amountOf = (logType: string, total: number) =>
  getIsStepsItem(logType)
    ? ({ verbatim: formatSteps(total) } as const)
    : ({
        translationKey: 'app.logs.activitiesLogsList.itemDuration',
        options: { count: total },
      } as const)

function activityRow({ logType, logTypeName, data }: DailyActivity) {
  const total = Math.round(Number(data.value ?? data.durationMins ?? 0))
  return (
    <ReportRow
      label={<RowText verbatim={logTypeName} />}
      testID={`activity-${logTypeName}-${total}`}
    >
      <RowValue {...amountOf(logType, total)} color="primary_blue" />
    </ReportRow>
  )
}

export const DailyReportActivities = () => (
  <Section
    title="app.reports.dailyReportActivities.title"
    emptyText="app.reports.dailyReportActivities.date"
    from={['activities', 'steps']}
    items={useSelector(getSelectedDayActivities)}
    renderRow={activityRow}
  />
)
