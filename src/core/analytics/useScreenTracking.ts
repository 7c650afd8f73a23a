import { useFocusEffect, useRoute } from '@react-navigation/core'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { posthog } from '@/platform/productAnalytics'
import { trackMixpanelDuration } from './actions'
import type { EventProperties } from './actions'
import { useTrackEvent } from './useTrackEvent'

/** Reports that the screen was opened, and how long it stayed in front. */
export function useScreenTracking(screenName?: string, properties?: EventProperties) {
  const route = useRoute()
  const name = screenName ?? route.name
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  // A new object with the same values is not another visit.
  const contents = JSON.stringify(properties)

  useFocusEffect(
    useCallback(() => {
      const track = (event: string) =>
        trackEvent(`${event}${name}`, contents && JSON.parse(contents))
      dispatch(trackMixpanelDuration({ eventName: `stayedOn${name}` }))
      track('opened')
      posthog.screen(name)
      return () => {
        track('stayedOn')
      }
    }, [contents, dispatch, trackEvent, name]),
  )
}
