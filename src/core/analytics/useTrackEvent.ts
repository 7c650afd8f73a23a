import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from './actions'
import type { EventProperties } from './actions'

/** How a component reports an event. The function stays the same, so it restarts no effect. */
export function useTrackEvent() {
  const dispatch = useDispatch()
  return useCallback(
    (eventName: string, properties?: EventProperties) => {
      dispatch(trackMixpanelEvent({ eventName, properties }))
    },
    [dispatch],
  )
}
