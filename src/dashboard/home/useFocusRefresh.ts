import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { onReconnection } from '@/platform/network'
import { triggerCSATModal } from '@/reviewPrompt/actions'
import { checkForNewDay } from '@/schedule/calendar/actions'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { getFavouriteLogTypesRequest } from '@/tracking/log/requests'

/** Each time that the user comes to Home, from another screen or app. */
export function useFocusRefresh() {
  const dispatch = useDispatch()
  const isActive = useAppState() === 'active'

  useFocusEffect(
    useCallback(() => {
      if (!isActive) return
      dispatch(checkForNewDay())
      dispatch(reloadTodaySchedule())
      dispatch(getFavouriteLogTypesRequest({ logClass: 'SYMPTOMS', ...IN_BACKGROUND }))
      dispatch(triggerCSATModal())
      return onReconnection(() => dispatch(reloadTodaySchedule()))
    }, [dispatch, isActive]),
  )
}
