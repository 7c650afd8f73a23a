import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useRef } from 'react'
import { useDispatch } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import type { CalendarDate } from '@/core/time/dates'
import { addDays } from '@/core/time/dates'
import { AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT } from '../../calendar/geometry'
import { fetchSchedule } from '../../events/actions'
import { daysFrom } from '../../events/windows'
import { ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE } from '../../limits'

// The strip marks missed doses on the days that it shows before the selected one.
const DAYS_BEFORE = Math.floor(AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT / 2)

function requestAround(day: CalendarDate, isAskedFor: boolean) {
  const days = daysFrom(
    addDays(day, -DAYS_BEFORE),
    addDays(day, ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE),
  )
  return fetchSchedule({
    ...days,
    setIsLoadingFlag: isAskedFor,
    failsQuietly: !isAskedFor,
    isWaitedFor: false,
  })
}

/** Fetches the days around a day, anew on each return to it; gives the fetch for a refresh. */
export function useScheduleWindow(day: CalendarDate) {
  const dispatch = useDispatch()
  const isActive = useAppState() === 'active'
  const fetchedDay = useRef<CalendarDate>(undefined)

  // On a return, the list shows what it last knew. Bringing that up to date needs no indicator.
  useFocusEffect(
    useCallback(() => {
      if (isActive) dispatch(requestAround(day, day !== fetchedDay.current))
      fetchedDay.current = isActive ? day : undefined
    }, [day, dispatch, isActive]),
  )
  return () => dispatch(requestAround(day, true))
}
