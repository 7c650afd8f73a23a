import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useRef } from 'react'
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

function requestAround(day: CalendarDate, setIsLoadingFlag: boolean) {
  const window = windowOfDays(
    addDays(day, -DAYS_BEFORE),
    addDays(day, ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE),
  )
  return getScheduleEventsRequest({ ...window, setIsLoadingFlag, isWaitedFor: false })
}

/** Fetches the days around a day, anew on each return to it; gives the fetch for a refresh. */
export function useScheduleWindow(day: CalendarDate) {
  const dispatch = useDispatch()
  const isActive = useAppState() === 'active'
  const fetchedDay = useRef<CalendarDate>(undefined)

  // Home replaces the events with today's alone. Making up for that needs no indicator.
  useFocusEffect(
    useCallback(() => {
      if (isActive) dispatch(requestAround(day, day !== fetchedDay.current))
      fetchedDay.current = isActive ? day : undefined
    }, [day, dispatch, isActive]),
  )
  return () => dispatch(requestAround(day, true))
}
