import { useSelector } from 'react-redux'

import { getSelectedTemperatureUnit } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { getTemperatureReportData } from '../../selectors'
import { TemperatureDetails } from './TemperatureDetails'

export function TemperatureDetailsContainer() {
  useScreenTracking(Route.ReportsTemperatureDetails)
  return (
    <TemperatureDetails
      temperatureLogs={useSelector(getTemperatureReportData)}
      selectedUnit={useSelector(getSelectedTemperatureUnit)}
    />
  )
}
