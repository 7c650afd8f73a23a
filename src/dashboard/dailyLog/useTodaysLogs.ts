import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { getCurrentLogsRequest } from '@/tracking/log/requests'

/** Fetches today's logs, anew on each return to Home: another phone may have logged since. */
export function useTodaysLogs(today: CalendarDate) {
  const dispatch = useDispatch()
  const isActive = useAppState() === 'active'
  const fetchedDay = useRef<CalendarDate>(undefined)

  const fetchLogs = useCallback(() => {
    const day = formatCalendarDate(Date.now())
    const isRefresh = day === fetchedDay.current
    dispatch(getCurrentLogsRequest(isRefresh ? IN_BACKGROUND : { failsQuietly: true }))
    fetchedDay.current = day
  }, [dispatch])

  useFocusEffect(
    useCallback(() => {
      if (isActive) fetchLogs()
    }, [fetchLogs, isActive]),
  )
  // Home may be in front as a day ends.
  useEffect(() => {
    if (today !== fetchedDay.current) fetchLogs()
  }, [fetchLogs, today])
}
