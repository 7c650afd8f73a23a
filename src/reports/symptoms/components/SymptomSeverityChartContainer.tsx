import { useMemo } from 'react'
import { useSelector } from 'react-redux'

import { getReportedPeriod, getSelectedSymptom } from '../../selectors'
import { levelsOf } from '../levels'
import { severityChart } from '../severityChart'
import { SymptomSeverityChart } from './SymptomSeverityChart'

export function SymptomSeverityChartContainer() {
  const { log, items } = useSelector(getSelectedSymptom)
  const { startDate, endDate } = useSelector(getReportedPeriod)
  const chart = useMemo(
    () => severityChart(items, levelsOf(log), startDate, endDate),
    [items, log, startDate, endDate],
  )
  return <SymptomSeverityChart chart={chart} />
}
