import { useFocusEffect, useNavigation } from '@react-navigation/core'
import { useCallback, useEffect } from 'react'
import { useStore } from 'react-redux'

import type { WithUser } from '@/accounts/user/types'
import { useAppState } from '@/core/activity/useAppState'
import { getSessionStart } from '@/core/session/selectors'
import type { WithSession } from '@/core/session/types'
import { formatCalendarDate } from '@/core/time/dates'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { resetReportsSelectedPeriod } from '../actions'
import { getIsReportsNotificationDotVisible, getReportsLastVisitedDate } from '../notice/selectors'
import { getIsPeriodOutdated } from '../selectors'
import type { WithReports } from '../types'
import { USUAL_PERIOD_DAYS, WEEKLY_PERIOD_DAYS } from './reportPeriod'

function usePeriodReset() {
  const store = useStore<WithReports & WithUser>()
  return useCallback(() => {
    const isWeekly = getIsReportsNotificationDotVisible(store.getState(), Date.now())
    store.dispatch(resetReportsSelectedPeriod(isWeekly ? WEEKLY_PERIOD_DAYS : USUAL_PERIOD_DAYS))
  }, [store])
}

/** A screen that broke and is drawn anew keeps the period that was chosen. */
function wasVisitedInSession(state: WithReports & WithSession) {
  const start = getSessionStart(state)
  return !!start && getReportsLastVisitedDate(state) > start
}

/**
 * The reports begin with a period that ends today. Their home stays mounted for days, and would
 * otherwise leave out all that was logged since the last visit. A chosen period stays for the visit.
 */
export function useFreshPeriod() {
  const store = useStore<WithReports & WithSession>()
  const resetPeriod = usePeriodReset()
  // The reports may be in front as a day ends, or as the app comes back on a later one.
  const isActive = useAppState() === 'active'
  const today = formatCalendarDate(useCurrentMinute())
  useEffect(() => {
    if (!wasVisitedInSession(store.getState())) resetPeriod()
  }, [resetPeriod, store])
  useFocusEffect(
    useCallback(() => {
      if (isActive && getIsPeriodOutdated(today)(store.getState())) resetPeriod()
    }, [isActive, resetPeriod, store, today]),
  )
}

/** For the tab around all reports: a period chosen in them ends with the visit, wherever that leads. */
export function usePeriodOfVisit() {
  const navigation = useNavigation()
  const resetPeriod = usePeriodReset()
  useEffect(() => navigation.addListener('blur', resetPeriod), [navigation, resetPeriod])
}
