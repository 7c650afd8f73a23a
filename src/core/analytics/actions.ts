import { createAction } from '@reduxjs/toolkit'

export type EventProperties = Record<string, unknown>

export const trackMixpanelEvent = createAction<{ eventName: string; properties?: EventProperties }>(
  'TRACK_MIXPANEL_EVENT',
)

/** Starts the timer of an event: the next event of that name carries the time spent. */
export const trackMixpanelDuration = createAction<{ eventName: string }>('TRACK_MIXPANEL_DURATION')
