import { buildSettings } from '../buildSettings'
import { isE2E } from '../buildSettings/isE2E'
import { crashReporting } from '../crashReporting'
import { lateService } from '../lateService'
import type { ProductAnalytics } from './types'

const { POSTHOG_TOKEN } = buildSettings

export const posthog = lateService<ProductAnalytics>({
  operations: ['identify', 'reset', 'capture', 'screen'],
  load:
    POSTHOG_TOKEN && !isE2E
      ? async () => (await import('./posthog')).startPostHog(POSTHOG_TOKEN)
      : undefined,
  onFailure: (error) =>
    crashReporting.captureException(error, { level: 'warning', tags: { service: 'PostHog' } }),
})
