import { useCallback } from 'react'
import { useStore } from 'react-redux'

import type { WithUser } from '@/accounts/user/types'
import { globalGetCurrentRoute } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { resetReportsSelectedPeriod } from '../actions'
import { getIsReportsNotificationDotVisible } from '../notice/selectors'
import type { WithReports } from '../types'
import { USUAL_PERIOD_DAYS, WEEKLY_PERIOD_DAYS } from './reportPeriod'

export function usePeriodReset() {
  const store = useStore<WithReports & WithUser>()
  return useCallback(() => {
    const isWeekly = getIsReportsNotificationDotVisible(store.getState(), Date.now())
    store.dispatch(resetReportsSelectedPeriod(isWeekly ? WEEKLY_PERIOD_DAYS : USUAL_PERIOD_DAYS))
  }, [store])
}

/** To be told where the user is about to go: a period chosen in the reports ends with the visit. */
export function useLeaveReports() {
  const resetPeriod = usePeriodReset()
  return (destination?: string) => {
    const isInReports = globalGetCurrentRoute()?.name.startsWith('Report')
    if (isInReports && destination !== StackNavigatorRoute.Reports) resetPeriod()
  }
}
