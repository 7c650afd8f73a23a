import { useSelector } from 'react-redux'

import { getSelectedTemperatureUnit } from '@/accounts/user/selectors'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { ReportCard } from '../../components/ReportCard'
import { ReportRow, RowText, RowValue } from '../../components/ReportRow'
import { NoLogs } from '../../period/NoLogs'
import { getTemperatureReportData } from '../../selectors'
import { withOneDecimal } from './oneDecimal'
import { TemperatureChart } from './TemperatureChart'

export function Temperature() {
  const { isEmpty, average, convertedTemperatureLogs } = useSelector(getTemperatureReportData)
  const unit = useSelector(getSelectedTemperatureUnit)
  return (
    <ReportCard
      title="app.reports.temperature.title"
      link={
        !isEmpty && {
          text: 'app.reports.temperature.seeAll',
          onPress: () => globalNavigate(Route.ReportsTemperatureDetails),
        }
      }
    >
      {isEmpty ? (
        <NoLogs list="temperatures" translationKey="app.reports.temperature.empty" />
      ) : (
        <>
          {average !== null && (
            <ReportRow
              label={<RowText translationKey="app.reports.temperature.average" />}
              testID={`temperatureAvg-${withOneDecimal(average)}`}
            >
              <RowValue
                translationKey="app.reports.temperature.averageValue"
                options={{ average: withOneDecimal(average) + unit.name }}
              />
            </ReportRow>
          )}
          <TemperatureChart temperatureLogs={convertedTemperatureLogs} />
        </>
      )}
    </ReportCard>
  )
}
