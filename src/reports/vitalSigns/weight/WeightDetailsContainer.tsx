import { useSelector } from 'react-redux'

import { getSelectedWeightUnit } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { getWeightLabel } from '@/tracking/vitalSigns/weight/conversion'
import { ReportRow, RowText, RowValue } from '../../components/ReportRow'
import { readFigure } from '../../figures'
import { getWeightReportData } from '../../selectors'
import { ReadingsPage } from '../components/ReadingsPage'
import { getAverageWeightLabel } from './selectors'
import { WeightChart } from './WeightChart'

export function WeightDetailsContainer() {
  useScreenTracking(Route.ReportsWeightDetails)
  const { allWeightLogs } = useSelector(getWeightReportData)
  const average = useSelector(getAverageWeightLabel)
  const unit = useSelector(getSelectedWeightUnit).id
  return (
    <ReadingsPage
      kind="weight"
      logs={allWeightLogs}
      summary={
        <>
          {average && (
            <ReportRow label={<RowText translationKey="app.reports.weightDetails.average" />}>
              <RowValue
                translationKey="app.reports.weightDetails.averageValue"
                options={{ average }}
              />
            </ReportRow>
          )}
          <WeightChart />
        </>
      }
      renderValue={({ data }) => {
        const value = readFigure(data.value)
        return (
          !Number.isNaN(value) && <RowValue verbatim={getWeightLabel(value, data.unit, unit)} />
        )
      }}
    />
  )
}
