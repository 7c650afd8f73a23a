import { useSelector } from 'react-redux'

import { Route } from '@/core/navigation/routes'
import { getLoggedSleep } from '../../../log/selectors'
import { DayListContainer } from '../../components/DayListContainer'
import { SleepRow } from '../components/SleepRow'

export function SleepLogsListContainer() {
  return (
    <DayListContainer
      deleteDescription="app.logs.sleepLogsList.deleteDescription_html"
      formRoute={Route.LogSleep}
      logs={useSelector(getLoggedSleep)}
      Row={SleepRow}
      texts="app.logs.sleepLogsList"
    />
  )
}
