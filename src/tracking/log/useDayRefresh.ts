import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useEffect, useRef } from 'react'
import { useStore } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import { getHasFailed } from '@/core/requests/failedRequests'
import type { WithFailedRequests } from '@/core/requests/failedRequests'
import { IN_BACKGROUND } from '@/core/requests/steering'
import type { CalendarDate } from '@/core/time/dates'
import { getLogsRequest } from './requests'
import { getShownLogDate } from './selectors'
import type { WithLog } from './state'

/** Another phone may have logged since the tab or the app was left. Another day is fetched anyway. */
export function useDayRefresh() {
  const { dispatch, getState } = useStore<WithLog & WithFailedRequests>()
  const isActive = useAppState() === 'active'
  const knownDay = useRef<CalendarDate>(undefined)
  const noteDay = useCallback(() => {
    knownDay.current = getShownLogDate(getState())
  }, [getState])

  useFocusEffect(
    useCallback(() => {
      const day = getShownLogDate(getState())
      // The notice of a failure asks for the day by itself.
      const isRefresh = day === knownDay.current && !getHasFailed(getLogsRequest)(getState())
      if (isActive && isRefresh)
        dispatch(getLogsRequest({ startDate: day, endDate: day, ...IN_BACKGROUND }))
      return noteDay
    }, [dispatch, getState, isActive, noteDay]),
  )
  // A day that began on another tab was fetched then, perhaps hours ago.
  useEffect(noteDay, [isActive, noteDay])
}
