import { openTab } from '@/core/navigation/openTab'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { TabRoute } from '@/core/navigation/tabs'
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
