import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { getLoggedBloodPressure } from '../../../log/selectors'
import { DayListContainer } from '../../components/DayListContainer'
import { BloodPressureRow } from '../components/BloodPressureRow'

export function BloodPressureLogsListContainer() {
  useScreenTracking('BloodPressureLogsList')
  return (
    <DayListContainer
      deleteDescription="app.logs.bloodPressureLogsList.deleteDescription_html"
      formRoute={Route.LogBloodPressure}
      logs={useSelector(getLoggedBloodPressure)}
      Row={BloodPressureRow}
      texts="app.logs.bloodPressureLogsList"
    />
  )
}
