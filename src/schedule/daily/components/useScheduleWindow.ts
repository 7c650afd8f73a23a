import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import { IN_BACKGROUND } from '@/core/requests/steering'
import type { CalendarDate } from '@/core/time/dates'
import { addDays } from '@/core/time/dates'
import { onReconnection } from '@/platform/network'
import { AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT } from '../../calendar/geometry'
import { fetchSchedule } from '../../events/actions'
import { daysFrom } from '../../events/windows'
import { ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE } from '../../limits'

// The strip marks missed doses on the days that it shows before the selected one.
const DAYS_BEFORE = Math.floor(AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT / 2)

const windowAround = (day: CalendarDate) =>
  daysFrom(addDays(day, -DAYS_BEFORE), addDays(day, ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE))

/**
 * Fetches the days around a day, and again on each return to it and to the network. The list itself
 * says if that fails. Returns the fetch, for a pull on the list.
 */
export function useScheduleWindow(day: CalendarDate) {
  const dispatch = useDispatch()
  const isActive = useAppState() === 'active'

  useFocusEffect(
    useCallback(() => {
      if (!isActive) return
      const refresh = () => dispatch(fetchSchedule({ ...windowAround(day), ...IN_BACKGROUND }))
      refresh()
      return onReconnection(refresh)
    }, [day, dispatch, isActive]),
  )
  return () =>
    dispatch(fetchSchedule({ ...windowAround(day), setIsLoadingFlag: true, isWaitedFor: false }))
}
