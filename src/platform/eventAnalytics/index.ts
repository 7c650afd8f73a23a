import { buildSettings } from '../buildSettings'
import { isE2E } from '../buildSettings/isE2E'
import { crashReporting } from '../crashReporting'
import { lateService } from '../lateService'
import type { EventAnalytics } from './types'

const { MIXPANEL_TOKEN, ENVIRONMENT } = buildSettings

const mixpanel = lateService<Omit<EventAnalytics, 'timeEvent'>>({
  operations: [
    'trackWithProperties',
    'identify',
    'set',
    'removePushDeviceToken',
    'clearPushRegistrationId',
    'reset',
  ],
  load:
    MIXPANEL_TOKEN && !isE2E
      ? async () => (await import('./mixpanel')).startMixpanel(MIXPANEL_TOKEN)
      : undefined,
  onFailure: (error) =>
    crashReporting.captureException(error, { level: 'warning', tags: { service: 'Mixpanel' } }),
})

if (!MIXPANEL_TOKEN && ENVIRONMENT !== 'DEVELOPMENT') {
  const error = new Error('No token for Mixpanel API was found')
  crashReporting.captureException(error, { level: 'error' })
}

const startedAt = new Map<string, number>()

/** Events carry their own times, as the library may hear of them seconds later. */
export const MixpanelTracker: EventAnalytics = {
  ...mixpanel,
  timeEvent: (eventName) => {
    startedAt.set(eventName, Date.now())
  },
  trackWithProperties: (eventName, properties) => {
    const time = Date.now()
    const start = startedAt.get(eventName)
    startedAt.delete(eventName)
    const duration = start === undefined ? {} : { $duration: (time - start) / 1000 }
    mixpanel.trackWithProperties(eventName, { ...properties, time, ...duration })
  },
}
