import { useDispatch, useSelector } from 'react-redux'

import { getCurrentFlow } from '@/core/navigation/flow/selectors'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { useLeaveReports } from '@/reports/period/usePeriodReset'
import { conditionallyLeaveConfigureMedicationFlow } from '@/schedule/medicationSetup/leaveGuard/actions'
import { openTab } from './openTab'
import type { TabRoute } from './tabs'
import { useOpenOnToday } from './useOpenOnToday'

/** What a press on a tab does, also on the one that is open: a tab of days begins at today. */
export function useTabPress() {
  const dispatch = useDispatch()
  const leaveReports = useLeaveReports()
  const { openSchedule, openTrack } = useOpenOnToday()
  const isAddingMedication = useSelector(getCurrentFlow) === 'ConfigureMedication'

  return (route: TabRoute) => {
    leaveReports(route)
    if (isAddingMedication)
      dispatch(conditionallyLeaveConfigureMedicationFlow(() => openTab(route)))
    else if (route === StackNavigatorRoute.Schedule)
      openSchedule(StackNavigatorRoute.ScheduleTopTabs)
    else if (route === StackNavigatorRoute.Track) openTrack(Route.Track)
    else openTab(route)
  }
}
