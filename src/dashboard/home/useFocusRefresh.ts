import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import { atEachNewDay } from '@/core/time/atEachNewDay'
import { triggerCSATModal } from '@/reviewPrompt/actions'
import { checkForNewDay } from '@/schedule/calendar/actions'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { getFavouriteLogTypesRequest } from '@/tracking/log/requests'

/** Each time that the user comes to Home, from another screen or app; the schedule also at midnight. */
export function useFocusRefresh() {
  const dispatch = useDispatch()
  const isActive = useAppState() === 'active'

  useFocusEffect(
    useCallback(() => {
      if (!isActive) return
      const showToday = () => {
        dispatch(checkForNewDay())
        dispatch(reloadTodaySchedule())
      }
      showToday()
      dispatch(getFavouriteLogTypesRequest({ logClass: 'SYMPTOMS' }))
      dispatch(triggerCSATModal())
      return atEachNewDay(showToday)
    }, [dispatch, isActive]),
  )
}
