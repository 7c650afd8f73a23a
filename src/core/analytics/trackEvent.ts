import { put } from '../effects/steps'
import { trackMixpanelEvent } from './actions'
import type { EventProperties } from './actions'

/** The step of an effect routine that reports an event. */
export const trackEvent = (eventName: string, properties?: EventProperties) =>
  put(trackMixpanelEvent({ eventName, properties }))
