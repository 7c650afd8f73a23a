import type { BuildSettings } from '@/platform/buildSettings/types'

/** The build settings that lead the outside services' libraries to the stand-in. */
export function serviceSettings(backend: string, withAnalytics = false): Partial<BuildSettings> {
  const services = `${backend}/services`
  const always = {
    FITBIT_AUTH_PAGE: `${services}/fitbit/authorize`,
    SENTRY_DSN: `${services.replace('//', '//key@')}/sentry/1`,
  }
  if (!withAnalytics) return always
  return {
    ...always,
    MIXPANEL_TOKEN: 'mixpanel-project',
    MIXPANEL_HOST: `${services}/mixpanel`,
    POSTHOG_TOKEN: 'posthog-project',
    POSTHOG_HOST: `${services}/posthog`,
  }
}
