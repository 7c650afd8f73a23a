import { useDispatch } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import { getCurrentLogsRequest } from '@/tracking/log/requests'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { CardColumn } from './CardColumn'

/** Without it, a day that could not be fetched would look like one without doses or logs. */
export function TodayFailure() {
  const hasFailed = useHasFailed(getScheduleEventsRequest, getCurrentLogsRequest)
  const dispatch = useDispatch()
  const retry = () => {
    dispatch(reloadTodaySchedule())
    dispatch(getCurrentLogsRequest())
  }

  return (
    hasFailed && (
      <CardColumn>
        <LoadFailure onRetry={retry} text="app.dashboard.todayNotLoaded" />
      </CardColumn>
    )
  )
}
