import { useDispatch } from 'react-redux'

import { openTab } from '@/core/navigation/openTab'
import type { TabRoute } from '@/core/navigation/tabs'
import { conditionallyLeaveConfigureMedicationFlow } from '@/schedule/medicationSetup/leaveGuard/actions'
import { isAddingMedication } from '@/schedule/medicationSetup/leaveGuard/isAddingMedication'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { useOpenTabOnToday } from './useOpenTabOnToday'

/** What a press on a tab does, also on the one that is open. */
export function useTabPress() {
  const dispatch = useDispatch()
  const openTabOnToday = useOpenTabOnToday()

  return useLatestCallback((route: TabRoute) => {
    if (isAddingMedication())
      dispatch(conditionallyLeaveConfigureMedicationFlow(() => openTab(route)))
    else openTabOnToday(route)
  })
}
