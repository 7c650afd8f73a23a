import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { getLoggedWeight } from '../../../log/selectors'
import { DayListContainer } from '../../components/DayListContainer'
import { WeightRow } from '../components/WeightRow'

export function WeightLogsListContainer() {
  useScreenTracking('WeightLogsList')
  return (
    <DayListContainer
      deleteDescription="app.logs.weight.deleteDescription"
      formRoute={Route.LogWeight}
      logs={useSelector(getLoggedWeight)}
      Row={WeightRow}
      texts="app.logs.weight"
    />
  )
}
