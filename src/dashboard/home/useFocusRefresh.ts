import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import { resetCurrentFlow, resetPendingRoute } from '@/core/navigation/flow/actions'
import { triggerCSATModal } from '@/core/reviewPrompt/actions'
import { checkForNewDay } from '@/schedule/calendar/actions'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import { windowOfDays } from '@/schedule/events/windows'
import { getFavouriteLogTypesRequest } from '@/tracking/log/requests'

/** Each time that the user comes to Home, from another screen or from another app. */
export function useFocusRefresh() {
  const dispatch = useDispatch()
  const isActive = useAppState() === 'active'

  useFocusEffect(
    useCallback(() => {
      if (!isActive) return
      dispatch(checkForNewDay())
      dispatch(getScheduleEventsRequest({ ...windowOfDays(Date.now()), isBackgroundAction: true }))
      dispatch(getFavouriteLogTypesRequest({ logClass: 'SYMPTOMS' }))
      dispatch(resetCurrentFlow())
      dispatch(resetPendingRoute())
      dispatch(triggerCSATModal())
    }, [dispatch, isActive]),
  )
}
