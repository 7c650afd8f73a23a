import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { formatCalendarDate } from '@/core/time/dates'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { getCurrentLogsRequest } from '@/tracking/log/requests'
import type { DailyLogClass } from '@/tracking/log/types'
import { useOpenOnToday } from '../../tabs/useOpenOnToday'
import { dailyLogRoutesMap } from '../dailyLogRoutesMap'
import { getAreLogsFetched, getCompleteDailyLogList } from '../selectors'
import { useTodaysLogs } from '../useTodaysLogs'
import { DailyLogStrip } from './DailyLogStrip'

type State = Parameters<typeof getCompleteDailyLogList>[0]

/** Which of today's logs are done, and the ways to the others. */
export function CompleteLog() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const { openTrack } = useOpenOnToday()
  const today = formatCalendarDate(useCurrentMinute())
  const items = useSelector((state: State) => getCompleteDailyLogList(state, today))
  const areLogsFetched = useSelector(getAreLogsFetched)
  const hasFailed = useHasFailed(getCurrentLogsRequest)
  useTodaysLogs(today)

  function pressTitle() {
    trackEvent('clickedOnCompleteDailyLog')
    openTrack(StackNavigatorRoute.Track)
    dispatch(setSelectedScheduleDate({ selectedDate: today }))
  }

  function pressItem(logType: DailyLogClass) {
    openTrack(dailyLogRoutesMap[logType])
    trackEvent('pressedDailyLogItemHomeScreen', { 'Log type': logType })
  }

  function customise() {
    openTrack(Route.CustomiseLog)
    trackEvent('pressedCustomiseDailyLogHomeScreen')
  }

  return (
    <DailyLogStrip
      items={items}
      isWaiting={!areLogsFetched}
      areLogsKnown={areLogsFetched && !hasFailed}
      onTitlePress={pressTitle}
      onItemPress={pressItem}
      onCustomisePress={customise}
    />
  )
}
