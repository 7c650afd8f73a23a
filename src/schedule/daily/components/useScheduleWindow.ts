import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import type { CalendarDate } from '@/core/time/dates'
import { addDays } from '@/core/time/dates'
import { AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT } from '../../calendar/geometry'
import { getScheduleEventsRequest } from '../../events/requests'
import { windowOfDays } from '../../events/windows'
import { ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE } from '../../limits'

// The strip marks missed doses on the days that it shows before the selected one.
const DAYS_BEFORE = Math.floor(AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT / 2)

/** Fetches the days around a day, anew on each return to it; gives the fetch for a refresh. */
export function useScheduleWindow(day: CalendarDate) {
  const dispatch = useDispatch()
  const isActive = useAppState() === 'active'

  const fetchWindow = useCallback(() => {
    const window = windowOfDays(
      addDays(day, -DAYS_BEFORE),
      addDays(day, ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE),
    )
    dispatch(
      getScheduleEventsRequest({ ...window, setIsLoadingFlag: true, isBackgroundAction: true }),
    )
  }, [day, dispatch])

  // Home replaces the events with today's alone.
  useFocusEffect(
    useCallback(() => {
      if (isActive) fetchWindow()
    }, [fetchWindow, isActive]),
  )

  return fetchWindow
}
