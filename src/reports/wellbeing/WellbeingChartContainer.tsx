import { useMemo } from 'react'
import { useSelector } from 'react-redux'

import { ChartFrame } from '../charts/components/ChartFrame'
import { NoLogs } from '../period/NoLogs'
import { getFeelingLogs, getReportedPeriod } from '../selectors'
import { wellbeingChart } from './chart'

export function WellbeingChartContainer() {
  const days = useSelector(getFeelingLogs)
  const { startDate, endDate } = useSelector(getReportedPeriod)
  const chart = useMemo(() => wellbeingChart(days, startDate, endDate), [days, startDate, endDate])
  return chart ? (
    <ChartFrame chart={chart} name="app.reports.feelingSeverity.title" />
  ) : (
    <NoLogs list="days" translationKey="app.reports.feelingSeverity.empty" />
  )
}
