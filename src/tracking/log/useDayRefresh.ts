import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useRef } from 'react'
import { useStore } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import type { CalendarDate } from '@/core/time/dates'
import { getLogsRequest } from './requests'
import { getSelectedLogDate } from './selectors'
import type { WithLog } from './state'

/** Another phone may have logged since the tab or the app was left. Another day is fetched anyway. */
export function useDayRefresh() {
  const { dispatch, getState } = useStore<WithLog>()
  const isActive = useAppState() === 'active'
  const dayLeft = useRef<CalendarDate>(undefined)

  useFocusEffect(
    useCallback(() => {
      const day = getSelectedLogDate(getState())
      if (isActive && day === dayLeft.current)
        dispatch(
          getLogsRequest({ startDate: day, endDate: day, isWaitedFor: false, failsQuietly: true }),
        )
      return () => {
        dayLeft.current = getSelectedLogDate(getState())
      }
    }, [dispatch, getState, isActive]),
  )
}
