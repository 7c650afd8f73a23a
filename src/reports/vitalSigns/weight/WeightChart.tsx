import { useMemo } from 'react'
import { useSelector } from 'react-redux'

import { getSelectedWeightUnit } from '@/accounts/user/selectors'
import { ChartFrame } from '../../charts/components/ChartFrame'
import { getWeightReportData } from '../../selectors'
import { weightChart } from './chart'

export function WeightChart() {
  const report = useSelector(getWeightReportData)
  const unit = useSelector(getSelectedWeightUnit).id
  const chart = useMemo(() => weightChart(report, unit), [report, unit])
  return chart && <ChartFrame chart={chart} name="app.reports.weight.title" />
}
