import { useEffect } from 'react'

import { useTrackEvent } from './useTrackEvent'

/** Reports once that a modal or a message is shown, however often it is drawn. */
export function useTrackedShowing(eventName: string) {
  const trackEvent = useTrackEvent()
  useEffect(() => {
    trackEvent(eventName)
  }, [trackEvent, eventName])
}
