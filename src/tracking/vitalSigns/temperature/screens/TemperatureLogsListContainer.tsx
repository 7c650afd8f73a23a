import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { getLoggedTemperature } from '../../../log/selectors'
import { DayListContainer } from '../../components/DayListContainer'
import { TemperatureRow } from '../components/TemperatureRow'

export function TemperatureLogsListContainer() {
  useScreenTracking('TemperatureLogsList')
  return (
    <DayListContainer
      deleteDescription="app.logs.temperature.deleteDescription"
      formRoute={Route.LogTemperature}
      logs={useSelector(getLoggedTemperature)}
      Row={TemperatureRow}
      texts="app.logs.temperature"
    />
  )
}
