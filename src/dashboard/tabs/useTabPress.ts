import { useDispatch } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { formatCalendarDate } from '@/core/time/dates'
import { requestCaledarDateChange } from '@/schedule/calendar/actions'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import type { tabs } from './tabs'

type TabRoute = (typeof tabs)[number]['route']

/** What a press on a tab does, also on the one that is open: a tab of days begins at today. */
export function useTabPress() {
  const dispatch = useDispatch()

  return (route: TabRoute) => {
    if (route !== StackNavigatorRoute.Schedule) return globalNavigate(route)
    const today = formatCalendarDate(Date.now())
    dispatch(setSelectedScheduleDate({ selectedDate: today }))
    dispatch(requestCaledarDateChange({ date: today, animated: true }))
    globalNavigate(StackNavigatorRoute.ScheduleTopTabs)
  }
}
