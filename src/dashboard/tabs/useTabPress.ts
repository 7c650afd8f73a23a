import { useDispatch, useSelector } from 'react-redux'

import { getCurrentFlow } from '@/core/navigation/flow/selectors'
import { openTab } from '@/core/navigation/openTab'
import type { TabRoute } from '@/core/navigation/tabs'
import { useLeaveReports } from '@/reports/period/usePeriodReset'
import { conditionallyLeaveConfigureMedicationFlow } from '@/schedule/medicationSetup/leaveGuard/actions'
import { useOpenTabOnToday } from './useOpenTabOnToday'

/** What a press on a tab does, also on the one that is open. */
export function useTabPress() {
  const dispatch = useDispatch()
  const leaveReports = useLeaveReports()
  const openTabOnToday = useOpenTabOnToday()
  const isAddingMedication = useSelector(getCurrentFlow) === 'ConfigureMedication'

  return (route: TabRoute) => {
    leaveReports(route)
    if (isAddingMedication)
      dispatch(conditionallyLeaveConfigureMedicationFlow(() => openTab(route)))
    else openTabOnToday(route)
  }
}
