import { useDispatch, useSelector } from 'react-redux'

import { getCurrentFlow } from '@/core/navigation/flow/selectors'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { formatCalendarDate } from '@/core/time/dates'
import { requestCaledarDateChange } from '@/schedule/calendar/actions'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { conditionallyLeaveConfigureMedicationFlow } from '@/schedule/medicationSetup/leaveGuard/actions'
import { setSelectedLogDate } from '@/tracking/log/actions'
import type { tabs } from './tabs'

type TabRoute = (typeof tabs)[number]['route']

const tabsOfDays = {
  [StackNavigatorRoute.Schedule]: {
    selectDay: setSelectedScheduleDate,
    firstScreen: StackNavigatorRoute.ScheduleTopTabs,
  },
  [StackNavigatorRoute.Track]: { selectDay: setSelectedLogDate, firstScreen: Route.Track },
}

const hasDays = (route: TabRoute): route is keyof typeof tabsOfDays => route in tabsOfDays

/** What a press on a tab does, also on the one that is open: a tab of days begins at today. */
export function useTabPress() {
  const dispatch = useDispatch()
  const isAddingMedication = useSelector(getCurrentFlow) === 'ConfigureMedication'

  function leaveWizardFor(route: TabRoute) {
    // The wizard stands in the Schedule tab, so going to that tab alone would not leave it.
    const target =
      route === StackNavigatorRoute.Schedule ? StackNavigatorRoute.ScheduleTopTabs : route
    dispatch(conditionallyLeaveConfigureMedicationFlow(() => globalNavigate(target)))
  }

  return (route: TabRoute) => {
    if (isAddingMedication) return leaveWizardFor(route)
    if (!hasDays(route)) return globalNavigate(route)
    const { selectDay, firstScreen } = tabsOfDays[route]
    const today = formatCalendarDate(Date.now())
    dispatch(selectDay({ selectedDate: today }))
    dispatch(requestCaledarDateChange({ date: today, animated: true }))
    globalNavigate(firstScreen)
  }
}
