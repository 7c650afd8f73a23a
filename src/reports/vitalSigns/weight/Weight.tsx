import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { ReportCard } from '../../components/ReportCard'
import { ReportRow, RowText, RowValue } from '../../components/ReportRow'
import { NoLogs } from '../../period/NoLogs'
import { getWeightReportData } from '../../selectors'
import { getAverageWeightLabel } from './selectors'
import { WeightChart } from './WeightChart'

export function Weight() {
  const { isEmpty } = useSelector(getWeightReportData)
  const average = useSelector(getAverageWeightLabel)
  return (
    <ReportCard
      title="app.reports.weight.title"
      link={
        !isEmpty && {
          text: 'app.reports.weight.seeMore',
          onPress: () => globalNavigate(Route.ReportsWeightDetails),
        }
      }
    >
      {isEmpty ? (
        <NoLogs list="weights" translationKey="app.reports.weight.empty" />
      ) : (
        <>
          {average && (
            <ReportRow
              label={<RowText translationKey="app.reports.weight.average_html" />}
              testID={`avgWeight-${average}`}
            >
              <RowValue verbatim={average} />
            </ReportRow>
          )}
          <WeightChart />
        </>
      )}
    </ReportCard>
  )
}
