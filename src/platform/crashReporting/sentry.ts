import * as Sentry from '@sentry/react-native'
import type { ErrorEvent } from '@sentry/react-native'

import { buildSettings } from '../buildSettings'
import { device, getDeviceId } from '../device'
import type { CrashReporting } from './types'

// Only the app's own breadcrumbs: addresses, console texts and pressed elements can hold what the
// user typed.
const noTraces = { console: false, dom: false, fetch: false, history: false, xhr: false }
const noNativeTraces = { enableNetworkBreadcrumbs: false }

export const withoutSimulators = (event: ErrorEvent) =>
  event.contexts?.device?.simulator === true ? null : event

/** Starts the library. On Android an unknown user is told by the phone. */
export async function startSentry(): Promise<CrashReporting> {
  Sentry.init({
    dsn: buildSettings.SENTRY_DSN,
    environment: buildSettings.ENV_NAME,
    beforeSend: withoutSimulators,
    integrations: [Sentry.breadcrumbsIntegration(noTraces)],
    ...noNativeTraces,
  })
  const somebody = device.os === 'android' ? { id: await getDeviceId() } : null
  const setUser: CrashReporting['setUser'] = (user) => Sentry.setUser(user ?? somebody)
  setUser(null)

  const { captureException, captureMessage, addBreadcrumb } = Sentry
  return { captureException, captureMessage, addBreadcrumb, setUser }
}
