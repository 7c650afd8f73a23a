import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { openTab } from './openTab'
import type { TabRoute } from './tabs'
import { useOpenOnToday } from './useOpenOnToday'

/** Shows a tab with its stack back at its first screen; a tab of days begins at today. */
export function useOpenTabOnToday() {
  const { openSchedule, openTrack } = useOpenOnToday()
  return (route: TabRoute) => {
    if (route === StackNavigatorRoute.Schedule) openSchedule(StackNavigatorRoute.ScheduleTopTabs)
    else if (route === StackNavigatorRoute.Track) openTrack(Route.Track)
    else openTab(route)
  }
}
